namespace Qel.Vo;

/// <summary>Tells how long it takes until the next trip.</summary>
public sealed class IngameActivityCooldownTutorial : Tutorial
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Say(49).AddStepDialogPredicat(0, TimeLeft)];

    static string TimeLeft() => TimeController.SecondsToHMSString(TimeController.TimestampLeft(PlayerProfile.Instance.IngameActivityModel.CooldownEndTimestamp), TimeController.TimeFormat.DependsOnTimeClamped);
}
