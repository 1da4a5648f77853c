using Minigames.Api;
using Minigames.Games.card_king.Scripts;
using Minigames.Scripts;
using MiniGames.Api;
using MiniGames.Api.Models;

namespace CardKingGame;

/// <summary>The rules of the card game: prices, pairs and new boards.</summary>
public sealed class GameBoardController(MinigameAbstractApi api)
{
    const int Pairs = 6;
    const string IdGame = MinigameIdentificators.CardKing;

    readonly List<CardModel> _temporarilyOpenCards = [];

    public GameBoardModel Model { get; private set; } = new();

    /// <summary>The cards turned up in the current attempt, two at most.</summary>
    public IReadOnlyList<CardModel> TemporarilyOpenCards => _temporarilyOpenCards;
    public bool IsComplete => Model.CardsOnBoard.TrueForAll(card => card.IsRewardReceived);
    public int FreeFlipsLeft => Math.Max(0, api.GetGameplayConfigValue("ck_free_flip_count") - Model.CountBuyFlip);

    /// <summary>False while free turns are left, or when all remaining cards have been turned before.</summary>
    public bool NextFlipCosts => FreeFlipsLeft == 0 && Model.CardsOnBoard.Exists(card => card is { IsFree: false, IsRewardReceived: false });
    public int FlipCost => api.GetGameplayConfigValue("ck_flip_cost");

    int MostResets => api.GetGameplayConfigValue("ck_shuffle_count");
    int Cooldown => api.GetGameplayConfigValue("ck_shuffle_cooldown");
    CardKingAnalyticsHub Analytics => (CardKingAnalyticsHub)api.CallbackBus.EventsDictionary[IdGame];

    /// <summary>Loads the saved board, or deals a new one.</summary>
    public void Load()
    {
        if (api.LoadProgress<GameBoardModel>(IdGame, saved => saved.CardsOnBoard.Count == Pairs * 2) is { } progress)
        {
            Model = progress;
            return;
        }
        Model = new() { Resets = new() { Left = MostResets } };
        // Saves the deal, so that a restart does not change the prizes.
        if (Deal()) Save();
    }

    public void Save() => api.SaveProgress(IdGame, Model);

    /// <summary>Turns a card up if possible, and then calls onTurned. The player may be asked about the price before.</summary>
    public void TryFlipCard(CardModel card, Action onTurned)
    {
        if (!CanFlip(card)) return;
        if (card.IsFree || FreeFlipsLeft > 0) Flip();
        else api.PayCrystals(FlipCost, Flip);

        // Checks again, since the state may have changed while the player was asked.
        void Flip()
        {
            if (!CanFlip(card) || !TryBuyFlip(card)) return;
            _temporarilyOpenCards.Add(card);
            Save();
            onTurned();
        }
    }

    /// <summary>Compares the two open cards. A pair gives its prize at once.</summary>
    public bool CheckCombo()
    {
        if (_temporarilyOpenCards is not [var first, var second] || first.Reward.Id != second.Reward.Id) return false;
        first.IsRewardReceived = second.IsRewardReceived = true;
        api.CallbackBus.GetReward(IdGame, first.Reward.Id, first.Reward.Count);
        Model.RewardsToShow.Add(first.Reward);
        UnBlockBoard();
        return true;
    }

    /// <summary>Ends the attempt, so that cards can be turned again.</summary>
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

    /// <summary>Deals the same prizes in other places, face down.</summary>
    public void Shuffle()
    {
        Model.IsFirstOpen = false;
        Model.CardsOnBoard = Chance.Shuffled(Model.CardsOnBoard.Select(card => new CardModel { Reward = card.Reward }));
        UnBlockBoard();
    }

    /// <summary>Deals new prizes, if a new board is available.</summary>
    public bool ResetBoard()
    {
        UnBlockBoard();
        if (Model.CountResetBoardLeft < 1 || !Deal()) return false;
        Model.Resets.TryUse(MostResets, Cooldown);
        Model.CountBuyFlip = 0;
        Analytics.OnResetEvent(Model.CountResetBoardLeft);
        Shuffle();
        return true;
    }

    /// <summary>Seconds until one more new board is available; 0 when none is missing.</summary>
    public int CountTime() => Model.Resets.CountTime(MostResets, Cooldown);

    bool CanFlip(CardModel card) => !Model.IsFirstOpen && Model.CardsOnBoard.Contains(card) && !card.IsRewardReceived && _temporarilyOpenCards.Count < 2 && !_temporarilyOpenCards.Contains(card);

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
