namespace Qel.Vo.UI;

/// <summary>Shows how many trades are done, and how many it takes to get the bonus bag.</summary>
public sealed partial class DailyTradeExtraRewardPanel : Component
{
    const string MessageTextKey = "[daily_trade_window_extra_reward_step_message]", CompleteTextKey = "[win_trader_bonus_done]";
    const float AnimationDuration = 4, HopHeight = 16, HopSeconds = .4f, GlowSeconds = .1f;
    const int Hops = 5;

    static int GotCount => DailyTradeActorManager.TradeQuest.CurrentBonusStep;
    static int NeedCount => DailyTradeActorManager.TradeQuest.BonusStepCount;
    static bool IsComplete => GotCount >= NeedCount;

    public void Configurate()
    {
        StopRoutines();
        Tween.KillAll(_progressBar);
        Tween.KillAll(_bag);
        _bag.Position = default;
        _progressBar.Value = GotCount / (float)NeedCount;
        ShowSeries();
    }

    /// <summary>Animates the bar after a trade.</summary>
    public void UpdateState() => Run(Advance());

    IEnumerator<Wait> Advance()
    {
        var target = GotCount / (float)NeedCount;
        yield return _progressBar.FillTo(target, (target - _progressBar.Value) * AnimationDuration).Unscaled();
        if (!IsComplete)
        {
            if (GotCount > 0) _stepPool.Pool[GotCount - 1].PlayArriveEffect();
            ShowSeries();
            yield break;
        }
        _progressBarGlow.Play();
        yield return Wait.RealSeconds(GlowSeconds);
        ShowSeries();
        _bag.JumpTo(default, HopHeight, HopSeconds).Loop(Hops).Unscaled();
    }

    // Updates the text and the marks of the steps. A full bar has no marks.
    void ShowSeries()
    {
        _titleText.Content = IsComplete ? LocalizationManager.Instance.Translate(CompleteTextKey) : LocalizationManager.Instance.Translate(MessageTextKey, GotCount, NeedCount);
        _fill.Sprite = IsComplete ? Art.ui_fill_leaf : Art.ui_fill_sun;
        _glowBagEffect.Active = IsComplete;
        for (var step = 1; step < NeedCount && !IsComplete; step++) _stepPool.GetNext().StandAt(step / (float)NeedCount);
        _stepPool.DeactNonActive();
    }
}
