namespace Qel.Services.Push;

/// <summary>A notification that is about to be scheduled. Of one group only the last of several close ones comes.</summary>
public class PushInfo(string titleKey, string messageKey, int seconds)
{
    public int GroupId { get; init; }
    public string Title { get; } = LocalizationManager.Instance.Translate(titleKey);
    public string Message { get; } = LocalizationManager.Instance.Translate(messageKey);

    /// <summary>From now on.</summary>
    public int Seconds { get; set; } = seconds;
}
