using Minigames.Api;
using MiniGames.Api;
using MiniGames.Api.Models;
using Minigames.Games.card_king.Scripts;
using Minigames.Scripts;

namespace CardKingGame;

/// <summary>The rules of the twin cards: what a turn costs, which cards are twins, and when there is a new board.</summary>
public sealed class GameBoardController(MinigameAbstractApi api)
{
    const int Pairs = 6;
    const string IdGame = MinigameIdentificators.CardKing;

    readonly List<CardModel> _temporarilyOpenCards = [];

    public GameBoardModel Model { get; private set; } = new();

    /// <summary>Those of the attempt that is under way.</summary>
    public IReadOnlyList<CardModel> TemporarilyOpenCards => _temporarilyOpenCards;
    public bool IsComplete => Model.CardsOnBoard.TrueForAll(card => card.IsRewardReceived);
    public int FreeFlipsLeft => Math.Max(0, api.GetGameplayConfigValue("ck_free_flip_count") - Model.CountBuyFlip);

    /// <summary>Unless all cards that are left have been seen.</summary>
    public bool NextFlipCosts => FreeFlipsLeft == 0 && Model.CardsOnBoard.Exists(card => card is { IsFree: false, IsRewardReceived: false });
    public int FlipCost => api.GetGameplayConfigValue("ck_flip_cost");

    int MostResets => api.GetGameplayConfigValue("ck_shuffle_count");
    int Cooldown => api.GetGameplayConfigValue("ck_shuffle_cooldown");
    CardKingAnalyticsHub Analytics => (CardKingAnalyticsHub)api.CallbackBus.EventsDictionary[IdGame];

    /// <summary>Goes on with what is saved, or begins anew.</summary>
    public void Load()
    {
        if (api.LoadProgress<GameBoardModel>(IdGame, saved => saved.CardsOnBoard.Count == Pairs * 2) is { } progress)
        {
            Model = progress;
            return;
        }
        Model = new() { Resets = new() { Left = MostResets } };
        // Nobody gets other prizes by starting the game again.
        if (Deal()) Save();
    }

    public void Save() => api.SaveProgress(IdGame, Model);

    /// <summary>Turns a card up if that is possible. The first turn of a run that costs something asks before; whether it came to it is told then.</summary>
    public void TryFlipCard(CardModel card, Action onTurned)
    {
        if (!CanFlip(card)) return;
        if (card.IsFree || FreeFlipsLeft > 0) Flip();
        else api.PayCrystals(Flip);

        // Much may have happened while the player was asked.
        void Flip()
        {
            if (!CanFlip(card) || !TryBuyFlip(card)) return;
            _temporarilyOpenCards.Add(card);
            Save();
            onTurned();
        }
    }

    /// <summary>After the second card: whether they are twins. Then their prize is given at once.</summary>
    public bool CheckCombo()
    {
        if (_temporarilyOpenCards is not [var first, var second] || first.Reward.Id != second.Reward.Id) return false;
        first.IsRewardReceived = second.IsRewardReceived = true;
        api.CallbackBus.GetReward(IdGame, first.Reward.Id, first.Reward.Count);
        Model.RewardsToShow.Add(first.Reward);
        UnBlockBoard();
        return true;
    }

    /// <summary>The next attempt may begin.</summary>
    public void UnBlockBoard()
    {
        _temporarilyOpenCards.Clear();
        Save();
    }

    public void ForgetRewards()
    {
        Model.RewardsToShow.Clear();
        Save();
    }

    /// <summary>The same prizes in other places, face down.</summary>
    public void Shuffle()
    {
        Model.IsFirstOpen = false;
        Model.CardsOnBoard = Chance.Shuffled(Model.CardsOnBoard.Select(card => new CardModel { Reward = card.Reward }));
        UnBlockBoard();
    }

    /// <summary>Other prizes, for one of the boards in store.</summary>
    public bool ResetBoard()
    {
        if (Model.CountResetBoardLeft < 1 || !Deal()) return false;
        Model.Resets.TryUse(MostResets, Cooldown);
        Model.CountBuyFlip = 0;
        Analytics.OnResetEvent(Model.CountResetBoardLeft);
        Shuffle();
        return true;
    }

    /// <summary>Seconds until one more board is there; 0 when none is missing.</summary>
    public int CountTime() => Model.Resets.CountTime(MostResets, Cooldown);

    bool CanFlip(CardModel card) => !Model.IsFirstOpen && !card.IsRewardReceived && _temporarilyOpenCards.Count < 2 && !_temporarilyOpenCards.Contains(card) && Model.CardsOnBoard.Contains(card);

    bool TryBuyFlip(CardModel card)
    {
        if (card.IsFree) return true;
        if (FreeFlipsLeft > 0)
        {
            Model.CountBuyFlip++;
            card.IsFree = true;
            Analytics.OnCardClickEvent(0);
            return true;
        }
        var price = FlipCost;
        api.SpendCurrency(IdGame, CurrencyType.Hard, price, () =>
        {
            card.IsFree = true;
            Analytics.OnCardClickEvent(price);
        }, null);
        return card.IsFree;
    }

    bool Deal()
    {
        if (api.GetRewardsList(IdGame, Pairs) is not [_, ..] pool) return false;
        var draw = new ChanceCalculator<ResourceModel>();
        foreach (var reward in pool) draw.Add(reward, reward.Weight);
        var prizes = Enumerable.Range(0, Pairs).Select(_ => draw.GetRandom(setUsed: true)!).ToArray();
        Model.CardsOnBoard = Chance.Shuffled(prizes.Concat(prizes).Select(reward => new CardModel { Reward = reward }));
        return true;
    }
}
