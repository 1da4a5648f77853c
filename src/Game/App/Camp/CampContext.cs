namespace Qel.Vo;

public sealed partial class CampContext : Component
{
    const int AutoMergeConditionAnimalPower = 9;

    public static bool IsAutoMergeWindowAvailable(PlayerProfile profile) =>
        profile is { TutorialModel: { } tutorials, CampModel: { } camp } && !tutorials.IsContextTutorDone(ContextTutors.CampAutoMergeButtonPresentation)
        && camp.SavedBirdPoints >= AutoMergeConditionAnimalPower;
}
