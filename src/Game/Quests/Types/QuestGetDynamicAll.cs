namespace Qel.Vo.Quests;

/// <summary>Also counts birds that were on the field before.</summary>
public sealed class QuestGetDynamicAll : QuestGetDynamic
{
    public override void MakeActive()
    {
        base.MakeActive();
        var type = BirdTarget;
        CountFromStart(() => Core.ActorsLayer.DynamicActors.Count(actor => actor.Data!.IsCurType(type)));
    }
}
