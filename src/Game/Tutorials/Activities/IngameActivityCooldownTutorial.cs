namespace Qel.Vo;

/// <summary>When the next trip begins.</summary>
public sealed class IngameActivityCooldownTutorial : Tutorial
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Say(49).AddStepDialogPredicat(0, TimeLeft)];

    static string TimeLeft() => TimeController.SecondsToHMSString(TimeController.TimestampLeft(PlayerProfile.Instance.IngameActivityModel.CooldownEndTimestamp), TimeController.TimeFormat.DependsOnTimeClamped);
}
