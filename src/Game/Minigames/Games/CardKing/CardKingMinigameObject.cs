using CardKingGame;
using Minigames.Api;
using Minigames.Scripts;
using MiniGames.UI;
using Qel.Vo;

namespace MiniGames.Api;

/// <summary>Twelve cards, and two of each prize.</summary>
public sealed partial class CardKingMinigameObject : MinigameBaseObject, IFrame
{
    const float LookSeconds = .8f, RewardSeconds = .5f, FoldSeconds = .25f, NextCard = .03f;

    GameBoardController _board = null!;
    bool _isBlockScreen;
    int _shownSecond;

    public override string GameId => MinigameIdentificators.CardKing;

    GameBoardModel Model => _board.Model;

    public override bool IsGameInIdle() => !_isBlockScreen && _board.TemporarilyOpenCards.Count == 0 && Model.RewardsToShow.Count == 0;

    public override void SetApi(MinigameAbstractApi api)
    {
        base.SetApi(api);
        _board = new(api);
    }

    public override void Active()
    {
        _board.Load();
        ShowBoard();
    }

    /// <summary>What was won but not seen is shown.</summary>
    public override void MoveToActiveState()
    {
        base.MoveToActiveState();
        ShowBoard();
        if (Model.RewardsToShow.Count > 0) ShowReward();
    }

    public override void MoveToWaitingState()
    {
        StopRoutines();
        _isBlockScreen = false;
        foreach (var card in _cardViews)
        {
            Tween.KillAll(card);
            card.Object.Position = default;
        }
        _board.UnBlockBoard();
        base.MoveToWaitingState();
    }

    public override void UpdateView()
    {
        Redraw();
        Preview!.UpdateLocalization();
    }

    void IFrame.OnFrame()
    {
        if (_shownSecond == TimeController.Timestamp) return;
        _shownSecond = TimeController.Timestamp;
        Redraw();
    }

    protected override void OnCreated() => _resetButton.Click += OnResetClick;

    void Press(CardView view)
    {
        if (_isBlockScreen) return;
        _board.TryFlipCard(view.Model, () =>
        {
            Play("card_click");
            Run(Open(view));
        });
    }

    IEnumerator<Wait> Open(CardView view)
    {
        Redraw();
        var attempt = _cardViews.Where(card => _board.TemporarilyOpenCards.Contains(card.Model)).ToArray();
        yield return view.Turn(isUp: true);
        if (attempt.Length < 2)
        {
            _board.Save();
            yield break;
        }
        if (_board.CheckCombo())
        {
            Play("card_match");
            foreach (var card in attempt) card.PlayMatchAnimation();
            ShowPrizes();
            yield return Wait.RealSeconds(RewardSeconds);
            ShowReward();
            yield break;
        }
        yield return Wait.RealSeconds(LookSeconds);
        Play("card_flip");
        foreach (var card in attempt) card.Turn(isUp: false);
        _board.UnBlockBoard();
        EnterIdleState();
    }

    void ShowReward() => ApiInstance.Utils.ShowRewardView(Model.RewardsToShow, () =>
    {
        _board.ForgetRewards();
        EnterIdleState();
    });

    // The first press shuffles what is seen. Later ones bring other prizes, and ask as long as there is something to find.
    void OnResetClick()
    {
        if (_isBlockScreen) return;
        if (Model.IsFirstOpen) Run(Deal(_board.Shuffle));
        else if (_board.IsComplete) Reset();
        else UIManager.Instance.Show<ResetPopup>(new MinigameQuestionArgs(Reset));
    }

    void Reset()
    {
        if (!_isBlockScreen && Model.CountResetBoardLeft > 0) Run(Deal(() => _board.ResetBoard()));
    }

    // All turn down, gather in the middle, and lie down again as others.
    IEnumerator<Wait> Deal(Action change)
    {
        _isBlockScreen = true;
        foreach (var card in _cardViews) card.Turn(isUp: false);
        yield return Wait.RealSeconds(FoldSeconds);
        var middle = (_cardViews[0].Object.WorldPosition + _cardViews[^1].Object.WorldPosition) / 2;
        var fold = new Sequence(this).Unscaled();
        foreach (var (i, card) in _cardViews.Index()) fold.Insert(i * NextCard, card.MoveToWorld(middle, FoldSeconds));
        yield return fold;
        change();
        ShowBoard();
        Play("card_game_movement");
        var spread = new Sequence(this).Unscaled();
        foreach (var (i, card) in _cardViews.Index()) spread.Insert(i * NextCard, card.MoveTo(default, FoldSeconds).Ease(Ease.OutBack));
        yield return spread;
        _isBlockScreen = false;
        EnterIdleState();
    }

    void ShowBoard()
    {
        foreach (var (card, view) in Model.CardsOnBoard.Zip(_cardViews))
        {
            view.Init(card, isUp: Model.IsFirstOpen || card.IsRewardReceived);
            view.Object.Scale = Vector3.One;
        }
        ShowPrizes();
        Redraw();
    }

    void ShowPrizes()
    {
        foreach (var (i, card) in Model.CardsOnBoard.DistinctBy(card => card.Reward.Id).OrderBy(card => card.Reward.Rarity).Index())
        {
            foreach (var old in _prizes[i].Children.ToArray()) old.Destroy();
            _prizes[i].Add(Framed(card.IsRewardReceived ? Art.ui_slot_gold : Art.ui_slot, 24, [card.Reward.GetIcon() is { } icon ? Icon(icon, 74).At(Centre, 0, -2) : null]).Fill());
            if (card.IsRewardReceived) _prizes[i].Add(Icon(Art.ui_check, 34).At(TopRight, -8, -8));
        }
    }

    void Redraw()
    {
        if (_api == null) return;
        var wait = _board.CountTime();
        var price = _board.FreeFlipsLeft > 0 ? _api.GetLocalizedText("free_price_label") : $"{_board.FlipCost * 2}";
        _costText.Content = Model.IsFirstOpen ? "" : $"{_api.GetLocalizedText("flip_cost_label")}: {price}";
        _chancesText.Content = _api.GetLocalizedText("chances_left_label").Replace("{value}", $"{Model.CountResetBoardLeft}");
        _resetButton.Interactable = Model.IsFirstOpen || Model.CountResetBoardLeft > 0;
        _resetText.Content = Model.IsFirstOpen ? _api.GetLocalizedText("shuffle_btn") : _resetButton.Interactable ? _api.GetLocalizedText("reset_btn") : TimeController.SecondsToHMSString(wait, TimeController.TimeFormat.Hours);
    }

    void Play(string sound) => MinigameAudioManager.PlayAudio(GameId, $"KingSounds/{sound}");
}
