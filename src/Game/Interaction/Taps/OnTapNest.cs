namespace Qel.Vo;

/// <summary>Gives an egg with each tap. A surprise nest draws its eggs when it is created.</summary>
public sealed class OnTapNest : OnTapHoard
{
    public override List<ActorStaticType> SpawnList => ((StaticSpawnerItemData)Target.Data!).SpawnList;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        StaticTarget!.WhenLevelStands(Fill);
    }

    void Fill()
    {
        var row = (StaticActorConfig)Target.GetConfig()!;
        if (SpawnList.Count == 0 && row.Type == ActorStaticType.Random_nest)
        {
            var possible = DropConfigStorage.Instance.GetDropsById(row.Drop_ID);
            for (var left = Chance.Whole(row.Params.GetParam("min_count"), row.Params.GetParam("max_count")); left > 0; left--) SpawnList.Add(Chance.Of(possible).StaticDrop);
        }
        if (SpawnList.Count == 0) Core.ActorsLayer.DestroyActor(Target, 0);
        else (Target.ActorVisual as ContentVisual)?.UpdateParts();
    }
}
