namespace Qel.Vo.UI;

/// <summary>The card for one day of the login rewards.</summary>
public sealed partial class EnterRewardCard : Component
{
    const float ClaimedAlpha = .7f, PulseSeconds = .3f, PulseSize = 1.15f;

    public ActorUI RewardActor => _actorUi;

    internal CardGlow Glow => _glow;

    public void Init(DropConfig config, int day, int today)
    {
        _actorUi.SetActorAsync(config.DropObject, true).Forget();
        _title.Content = $"{LocalizationManager.Instance.Translate("[day]")} {day}";
        _counter.Content = config.Value < 2 ? "" : $"x{config.Value}";
        (_normalBg.Active, _todayBg.Active) = (day > today, day == today);
        SetPast(day < today);
    }

    public void SetClaimed()
    {
        _todayBg.Active = false;
        SetPast(true);
        _glow.Play();
        new Sequence(_actorUi).Append(_actorUi.ScaleTo(PulseSize, PulseSeconds).Ease(Ease.OutCirc)).Append(_actorUi.ScaleTo(1, PulseSeconds).Ease(Ease.OutCirc)).Unscaled();
    }

    void SetPast(bool isPast)
    {
        (_claimedBg.Active, _check.Active) = (isPast, isPast);
        _pictureGroup.Alpha = isPast ? ClaimedAlpha : 1;
    }
}
