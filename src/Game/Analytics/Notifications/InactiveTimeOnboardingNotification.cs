namespace Qel.Services.Push;

/// <summary>Reminds a new player of the next step in the game.</summary>
public sealed class InactiveTimeOnboardingNotification(int secondsInactive) : NotificationBase
{
    static readonly ContextTutors[] _stages = [ContextTutors.OnboardingPlayLevelPresentation, ContextTutors.OnboardingDailyTrade, ContextTutors.OnboardingDailyChest];

    public override void SetPush(List<PushInfo> pushes)
    {
        var lessons = PlayerProfile.Instance.TutorialModel;
        var stage = lessons.IsOnboardingSkipped ? 0 : Array.FindIndex(_stages, lesson => !lessons.IsContextTutorDone(lesson)) + 1;
        if (stage > 0) pushes.Add(new($"[notification_onboarding_{stage}_title]", $"[notification_onboarding_{stage}]", secondsInactive));
    }
}
