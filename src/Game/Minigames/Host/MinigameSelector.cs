using Minigames.Api;
using Minigames.Scripts;
using Qel.Vo;

namespace MiniGames.UI;

/// <summary>A game in the list: open, coming or over.</summary>
public sealed partial class MinigameSelector : Component
{
    const float Pale = .5f;

    public event Action<MinigameSelector>? OnSelected;

    public string GameId { get; }

    /// <summary>True for the open game and the announced one.</summary>
    public bool IsListed { get; private set; }
    public bool IsEventStarted { get; private set; }
    public bool IsEventFinished { get; private set; }
    public MinigameEventConfig EventConfig { get; private set; } = new("", 0, 0);

    /// <summary>Null until the game is listed or selected.</summary>
    internal MiniGames.Api.MinigameBaseObject? Minigame { get; private set; }

    static MinigameAbstractApi Api => ApiInstance.Instance.Api;

    public void Init(float time, float delay)
    {
        (IsListed, EventConfig, IsEventStarted, IsEventFinished) = (true, new(GameId, delay, time), delay <= 0, false);
        Minigame!.Preview?.SetSelector(this);
        UpdateTexts(time, delay);
    }

    /// <summary>Shows the name of the game once its turn has begun, before that a text above the remaining time.</summary>
    public void InitTexts() => _gameName.Content = Api.GetLocalizedText(IsEventStarted ? $"{GameId}_title" : "new_event_available_in_id");

    public void UpdateTexts(float duration, float delay)
    {
        (EventConfig.Duration, EventConfig.Delay) = (duration, delay);
        if (!IsEventFinished) _timerText.Content = TimeLeft(IsEventStarted ? duration : delay);
        _gameIcon.Alpha = IsEventStarted ? 1 : Pale;
        InitTexts();
    }

    /// <summary>Shows the seconds until the turn of a game that is not listed.</summary>
    public void ShowWait(float delay)
    {
        IsEventStarted = false;
        UpdateTexts(0, delay);
    }

    public void MoveToActiveState()
    {
        IsEventStarted = true;
        Minigame?.Preview?.Deactivate();
    }

    public void MoveToWaitingState()
    {
        IsEventStarted = false;
        Minigame?.Preview?.Activate(this);
    }

    public void SetSelectorToEndState()
    {
        IsEventFinished = true;
        _timerText.Content = Api.GetLocalizedText("finish_label");
    }

    public void ChangeSelectedImageState(bool isSelected)
    {
        _ring.Sprite = isSelected ? Art.ui_goal_main : Art.ui_goal;
        _circle.Size(isSelected ? ChosenSize : RingSize, isSelected ? ChosenSize : RingSize);
    }

    internal void Hold(MiniGames.Api.MinigameBaseObject minigame)
    {
        Minigame = minigame;
        minigame.Preview?.SetSelector(this);
    }

    internal void Forget() => (Minigame, IsListed, IsEventStarted, IsEventFinished) = (null, false, false, false);

    protected override void OnCreated() => Object.Find<Button>()!.Click += () => OnSelected?.Invoke(this);

    // Shows the two largest units: days and hours, hours and minutes, or minutes and seconds.
    internal static string TimeLeft(float seconds)
    {
        var time = TimeSpan.FromSeconds(MathF.Max(0, seconds));
        (int Count, string Unit)[] parts = [(time.Days, "days_label"), (time.Hours, "hours_label"), (time.Minutes, "minutes_label"), (time.Seconds, "seconds_label")];
        var first = Math.Min(Array.FindIndex(parts, part => part.Count > 0) is >= 0 and var index ? index : parts.Length, parts.Length - 2);
        return string.Join(' ', parts[first..(first + 2)].Select(part => $"{part.Count}{Api.GetLocalizedText(part.Unit)}"));
    }
}
