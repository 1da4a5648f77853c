namespace Qel.Services.Push;

/// <summary>Creates notifications from the state of the game.</summary>
public abstract class NotificationBase
{
    public abstract void SetPush(List<PushInfo> pushes);

    /// <summary>Removes notifications that would come too late after all delays.</summary>
    public virtual void RecalculateTime(List<PushInfo> pushes) { }
}
