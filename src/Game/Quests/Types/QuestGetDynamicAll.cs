namespace Qel.Vo.Quests;

/// <summary>Those that were there before count too.</summary>
public sealed class QuestGetDynamicAll : QuestGetDynamic
{
    public override void MakeActive()
    {
        base.MakeActive();
        var type = BirdTarget;
        CountFromStart(() => Core.ActorsLayer.DynamicActors.Count(actor => actor.Data!.IsCurType(type)));
    }
}
