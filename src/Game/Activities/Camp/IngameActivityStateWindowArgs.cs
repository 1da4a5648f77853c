namespace Qel.Vo;

public sealed record IngameActivityStateWindowArgs(IngameActivityItem? IngameActivity, IngameActivityType IngameActivityType, IngameActivityState State, int CurrentBirdPower, int RequiredBirdPower) : IWindowArgs
{
    /// <summary>The moment that the window counts down to: the end of this trip, or the beginning of the next one.</summary>
    public int? TimerEnd { get; } = State switch
    {
        IngameActivityState.Ready => IngameActivity!.EndTimestamp,
        IngameActivityState.Announcement when Trips.CurrentIngameActivity == null && Trips.IsAllEventsExplored() && Trips.GetNextPossibleIngameActivity()?.ActivityType == IngameActivityType
            && !TimeController.TimesUp(Trips.CooldownEndTimestamp) => Trips.CooldownEndTimestamp,
        _ => null,
    };

    public bool IsOutdated => IngameActivity is { IsCurrent: false } || (TimerEnd is { } end && TimeController.TimesUp(end));

    static IngameActivityModel Trips => PlayerProfile.Instance.IngameActivityModel;
}
