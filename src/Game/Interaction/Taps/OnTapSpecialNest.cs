namespace Qel.Vo;

/// <summary>Gives an egg of the nest's own bird with each tap; in a bubble when there is no room.</summary>
public sealed class OnTapSpecialNest : OnTapHoard
{
    const float BubbleGrowSeconds = .3f;

    public override List<ActorStaticType> SpawnList => Nest.SpawnList;
    SingleItemStaticSpawnerData Nest => (SingleItemStaticSpawnerData)Target.Data!;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        if (Nest.ItemType == ActorStaticType.Undefined) Fill();
    }

    protected override bool TryDoWithoutRoom(ActorStaticType type)
    {
        var radius = GeneralConfigStorage.Instance.GetGeneralParam("bubble_camp_spawn_radius")?.FloatValue ?? 0;
        if (Core.ActorsLayer.SpawnNewBubbleWithItem(MathUtil.GetRandomPointOnCircle(Target.TransformPosition, radius), type) is { } bubble)
            ActorsHelpers.AnimateScaleAppear(bubble, BubbleGrowSeconds);
        return true;
    }

    void Fill()
    {
        var row = Target.GetConfig()!.Params;
        if (!row.HaveParam("min_eggs") || !row.HaveParam("max_eggs")) Log.Error($"{Target.Data!.CurType} does not say how many eggs it has");
        Nest.ItemType = row.GetParam("egg_type")?.GetEnumValue<ActorStaticType>() ?? 0;
        Nest.SpawnList.AddRange(Enumerable.Repeat(Nest.ItemType, Chance.Whole(row.GetParam("min_eggs"), row.GetParam("max_eggs"))));
    }
}
