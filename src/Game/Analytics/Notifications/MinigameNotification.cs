using Qel.Services.Push;

namespace Qel.Vo;

/// <summary>Tells that a minigame is about to end, and that the next one starts.</summary>
public sealed class MinigameNotification : NotificationBase
{
    public override void SetPush(List<PushInfo> pushes)
    {
        var games = PlayerProfile.Instance.MinigamesModel;
        if (games.ActiveGame is { } open)
        {
            int notice = MinigamesConfigStorage.Instance.GetGeneralParam("base_push_notification_end_time");
            Add(open, "end", open.DurationSecondsLeft - notice, open.DurationSecondsLeft);
        }
        if (games.AnnounceGame is { } next) Add(next, "new", next.AnnounceSecondsLeft, int.MaxValue);

        void Add(MinigameItem game, string news, int seconds, int end) =>
            pushes.Add(new MinigamePushInfo($"[notification_{game.Name}_title]", $"[notification_minigame_{news}_{game.Name}]", seconds) { MinigameEndSeconds = end });
    }

    public override void RecalculateTime(List<PushInfo> pushes) => pushes.RemoveAll(push => push is MinigamePushInfo game && game.MinigameEndSeconds < game.Seconds);
}
