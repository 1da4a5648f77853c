namespace Qel.Services.Push;

public sealed class EnergyRestoreNotification : NotificationBase
{
    public override void SetPush(List<PushInfo> pushes)
    {
        if (OnboardingController.IsEnergyRestoreAvailable && EnergyManager.Instance is { IsFull: false, FullRefillSeconds: var seconds }) pushes.Add(new("[notification_1_title]", "[notification_energy]", seconds) { GroupId = 3 });
    }
}
