using Minigames.Api;
using MiniGames.Api;
using Minigames.Scripts;
using MiniGames.UI;
using Qel.Vo;

namespace Minigames.Games.lucky_dice.Scripts;

/// <summary>Two dice, twelve numbers, and a ladder of six prizes.</summary>
public sealed partial class LuckyDiceMinigame : MinigameBaseObject, IFrame
{
    const string Sounds = "LuckySounds/";
    const float StepSeconds = .09f, BlinkSeconds = .15f;
    const int Blinks = 3;

    GameplayFlowController _flow = null!;
    bool _isRolling;
    int _shownSecond;

    public override string GameId => MinigameIdentificators.LuckyDice;

    PlayerData Data => _flow.Data;

    public override bool IsGameInIdle() => !_isRolling && Data.GameStatus == GameStatus.GamePrepared;

    public override void SetApi(MinigameAbstractApi api)
    {
        base.SetApi(api);
        _flow = new(api);
        api.OnDailyChancesUpdated += UpdateDaily;
    }

    public override void Active()
    {
        _flow.Load();
        Redraw();
    }

    /// <summary>What the dice have shown last still waits for an answer.</summary>
    public override void MoveToActiveState()
    {
        base.MoveToActiveState();
        _leftDice.Show(Data.LeftDice);
        _rightDice.Show(Data.RightDice);
        Settle();
    }

    public override void MoveToWaitingState()
    {
        StopRoutines();
        _isRolling = false;
        base.MoveToWaitingState();
    }

    public override void UpdateDaily()
    {
        _flow.UpdateDaily();
        Redraw();
    }

    public override void UpdateView()
    {
        foreach (var (text, id) in new[] { (_rollText, "roll_btn"), (_giveUpText, "give_up_btn"), (_retryText, "roll_again_btn") }) text.Content = _api!.GetLocalizedText(id);
        Redraw();
        Preview!.UpdateLocalization();
    }

    void IFrame.OnFrame()
    {
        if (_shownSecond == TimeController.Timestamp || _isRolling) return;
        _shownSecond = TimeController.Timestamp;
        RedrawResets();
    }

    protected override void OnCreated()
    {
        Bind(_rollButton, () =>
        {
            if (!_flow.CanRoll) return;
            _flow.Roll();
            Run(Roll());
        });
        Bind(_retryButton, () => _flow.Retry(() => Run(Roll())));
        Bind(_giveUpButton, () => Begin(_flow.GiveUp));
        Bind(_resetButton, () => UIManager.Instance.Show<ResetRewardsPopup>(new MinigameQuestionArgs(() => Begin(_flow.ResetRewards))));

        void Bind(Button button, Action action) => button.Click += () =>
        {
            if (_isRolling) return;
            MinigameAudioManager.PlayAudio(GameId, Sounds + "Button");
            action();
        };
    }

    // The sum runs along the numbers.
    IEnumerator<Wait> Roll()
    {
        _isRolling = true;
        ShowButtons();
        var at = 0;
        foreach (var (dice, number) in new[] { (_leftDice, Data.LeftDice), (_rightDice, Data.RightDice) })
        {
            yield return dice.Jump(number);
            for (var end = at + number; at < end; at++)
            {
                if (at > 0) RedrawCell(at - 1, isWalked: false);
                RedrawCell(at, isWalked: true);
                MinigameAudioManager.PlayAudio(GameId, Sounds + "PointerMove");
                yield return Wait.RealSeconds(StepSeconds);
            }
        }
        for (var i = 0; i < Blinks * 2; i++)
        {
            RedrawCell(at - 1, isWalked: i % 2 == 1);
            yield return Wait.RealSeconds(BlinkSeconds);
        }
        _isRolling = false;
        Settle();
    }

    void Settle()
    {
        Redraw();
        if (Data.GameStatus == GameStatus.GameLose) MinigameAudioManager.PlayAudio(GameId, Sounds + "Lose");
        if (Data.GameStatus != GameStatus.GameWon) return;
        ApiInstance.Utils.ShowRewardView([Data.RewardsList[Data.CurrentPresentIndex]], () => Begin(_flow.Claim), _flow.IsLastStep ? null : () => Begin(_flow.Continue));
    }

    void Begin(Action change)
    {
        change();
        Redraw();
        EnterIdleState();
    }

    void Redraw()
    {
        foreach (var (i, place) in _presents.Index())
        {
            foreach (var old in place.Children.ToArray()) old.Destroy();
            if (i < Data.RewardsList.Count) ShowPresent(place, i);
        }
        for (var i = 0; i < _cells.Length; i++) RedrawCell(i, isWalked: false);
        ShowButtons();
        _hintText.Content = Data.GameStatus == GameStatus.GameLose ? _api!.GetLocalizedText("try_again_label") : "";
        _priceText.Content = $"{_flow.RetryPrice}";
    }

    void ShowPresent(SceneObject place, int step)
    {
        var (prize, isNext, isPassed) = (Data.RewardsList[step], step == Data.CurrentPresentIndex, step < Data.CurrentPresentIndex);
        var picture = prize.GetIcon() is { } icon ? Icon(icon, 96).At(Centre, 0, -3) : null;
        if (picture != null && isPassed) picture.Alpha = .5f;
        place.Add(Framed(isNext ? Art.ui_slot_gold : Art.ui_slot, 24, [picture]).Fill());
        if (prize.Count > 1) place.Add(Label($"×{prize.Count}", 18).At(BottomRight, 10, 12).Size(60, 24));
        if (isPassed) place.Add(Icon(Art.ui_check, 38).At(TopRight, -8, -8));
    }

    void RedrawCell(int place, bool isWalked) =>
        _cells[place].Sprite = isWalked ? Art.ui_cell.In(Gold) : Data.Wins(place + 1) ? Art.ui_cell : Art.ui_cell_off;

    void ShowButtons()
    {
        var isLost = !_isRolling && Data.GameStatus == GameStatus.GameLose;
        _giveUpButton.Object.Active = _retryButton.Object.Active = isLost;
        _rollButton.Object.Active = _chancesText.Object.Active = !isLost;
        _rollButton.Interactable = !_isRolling && _flow.CanRoll;
        _chancesText.Content = _api!.GetLocalizedText("daily_chances_label").Replace("{value}", $"{Data.SpinsCount}");
        RedrawResets();
    }

    void RedrawResets()
    {
        var wait = _flow.CountTime();
        _resetButton.Interactable = !_isRolling && Data.GameStatus == GameStatus.GamePrepared && Data.Resets.Left > 0;
        _resetText.Content = Data.Resets.Left > 0 ? $"{_api!.GetLocalizedText("reset_btn")} ({Data.Resets.Left})" : TimeController.SecondsToHMSString(wait, TimeController.TimeFormat.Hours);
    }
}
