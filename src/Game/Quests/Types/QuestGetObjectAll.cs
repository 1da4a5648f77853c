namespace Qel.Vo.Quests;

/// <summary>Also counts things that were on the field before.</summary>
public sealed class QuestGetObjectAll : QuestGetObject
{
    public override void MakeActive()
    {
        base.MakeActive();
        CountFromStart(ThingsOnField);
    }
}
