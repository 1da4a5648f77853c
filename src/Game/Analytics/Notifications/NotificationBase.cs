namespace Qel.Services.Push;

/// <summary>Knows from the state of the game what the player may want to hear later.</summary>
public abstract class NotificationBase
{
    public abstract void SetPush(List<PushInfo> pushes);

    /// <summary>Takes back what would come too late now.</summary>
    public virtual void RecalculateTime(List<PushInfo> pushes) { }
}
