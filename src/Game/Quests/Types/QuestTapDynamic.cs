namespace Qel.Vo.Quests;

/// <summary>Counts taps on moving things of a type, such as bubbles.</summary>
public sealed class QuestTapDynamic : QuestBase
{
    public override void MakeActive()
    {
        var type = BirdTarget;
        CountEach<OnTapDynamic>(e => e.Actor.Data?.IsCurType(type) == true);
    }

    public override string GetQuestDescription(string hexColor) =>
        Translate("[mission_tap_dynamic]", Amount(hexColor), BirdTarget.GetDynamicName()) + Level(BirdTarget);
}
