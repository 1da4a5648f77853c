namespace Qel.Vo.Quests;

/// <summary>Those that stood there before count too.</summary>
public sealed class QuestGetObjectAll : QuestGetObject
{
    public override void MakeActive()
    {
        base.MakeActive();
        CountFromStart(ThingsOnField);
    }
}
