namespace Qel.Services.Push;

/// <summary>A notification to schedule. When several of a group are close together, only one is kept.</summary>
public class PushInfo(string titleKey, string messageKey, int seconds)
{
    public int GroupId { get; init; }
    public string Title { get; } = LocalizationManager.Instance.Translate(titleKey);
    public string Message { get; } = LocalizationManager.Instance.Translate(messageKey);

    /// <summary>Seconds until it is shown.</summary>
    public int Seconds { get; set; } = seconds;
}
