using System.Text.Json;
using Engine;
using Minigames.Games.lucky_dice.Scripts;
using Minigames.Scripts;
using Minigames.Scripts.ExtraRewards;
using MiniGames.Api;
using MiniGames.Api.Models;
using Qel.Events;
using Qel.Utils;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Data;
using Qel.Vo.Events;
using Qel.Vo.Events.Game;
using Garden = Minigames.Games.garden.Scripts.PlayerData;
using Wheel = WheelOfFortune.GameModel;

namespace Bench;

/// <summary>Looks at the fair in each frame. Every prize must come to the trailer once, and every payment must buy a move.</summary>
sealed class FairLedger : IDisposable
{
    readonly Dictionary<string, int> _won = [];
    readonly List<string> _wasted = [];
    MinigameItem? _turn;
    MinigameBaseObject? _game;
    Page _page;
    int _paid;

    /// <summary>Begins with an empty trailer.</summary>
    public FairLedger()
    {
        Trailer.GetUncollectedWithClaim();
        this.On<ResourceUpdateEvent>(e =>
        {
            if (e.Type == ResourceType.Crystal) _paid += e.SpendAmount;
        });
    }

    static UncollectedRewardsModel Trailer => PlayerProfile.Instance.CampModel.UnclaimedTrailerRewards;

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    /// <summary>Looks now and in each frame to come. Call it after each start of the game.</summary>
    public void Follow()
    {
        Look();
        MainThread.Post(Follow);
    }

    /// <summary>Empties the trailer, and tells which prizes were missing or too many there.</summary>
    public IEnumerable<string> WrongPrizes()
    {
        var got = Trailer.GetUncollectedWithClaim().CountBy(item => $"{item.CurType}").ToDictionary();
        List<string> wrong = [.. from name in _won.Keys.Union(got.Keys)
                                 let won = _won.GetValueOrDefault(name)
                                 let came = got.GetValueOrDefault(name)
                                 where won != came
                                 select $"{won} {name} won, and {came} on the trailer"];
        _won.Clear();
        return wrong;
    }

    /// <summary>Tells which payments since the last call have bought nothing, or too little.</summary>
    public IEnumerable<string> WastedCrystals()
    {
        List<string> wasted = [.. _wasted];
        _wasted.Clear();
        return wasted;
    }

    void Look()
    {
        if (PlayerProfile.Instance?.MinigamesModel.ActiveGame is not { } turn) return;
        if (_turn != null && _turn.EndGameTimestamp != turn.EndGameTimestamp) Win(Waiting(_turn));
        _turn = turn;
        if (MiniGamesOrganizer.Instance?.Object.FindBelow<MinigameBaseObject>(asleepToo: false) is { } game)
        {
            var page = Read(game) with { IsOver = game.GameId != turn.Name };
            if (game == _game) Compare(_page, page);
            (_game, _page) = (game, page);
        }
        if (_paid > 0) _wasted.Add($"{_paid} crystals taken for nothing");
        _paid = 0;
    }

    void Compare(Page before, Page now)
    {
        // Nothing can be won without a move, a pair or another chest.
        if (!now.Progress.Equals(before.Progress)) Win(now.Given.Skip(before.Given.Length));
        // A prize on offer is paid when the player takes it, or at the end of the turn. One that is won after the end is paid at once.
        if (before is { Offer: { } taken, IsOver: false } && now is { Offer: null, IsNextFree: false }) Win([taken]);
        if (before is { Offer: null, IsOver: true } && now.Offer is { } late) Win([late]);
        if (now.Prices.Contains(_paid) && !now.Progress.Equals(before.Progress)) _paid = 0;
    }

    void Win(IEnumerable<ResourceModel> prizes)
    {
        foreach (var prize in prizes) _won[prize.Id] = _won.GetValueOrDefault(prize.Id) + prize.Count;
    }

    static Page Read(MinigameBaseObject game) => game switch
    {
        WheelOfFortuneMinigameObject { _gameController: var wheel } => new([.. wheel.Model.RewardsToShow], (wheel.Model.SpendSpins, Taken(wheel.Model.ExtraRewards)), [wheel.PriceOnce, wheel.PriceMany]),
        CardKingMinigameObject { _board: var cards } => new([.. cards.Model.RewardsToShow], (cards.Model.CardsOnBoard.Count(card => card.IsFree), cards.Model.CardsOnBoard.Count(card => card.IsRewardReceived)), [cards.FlipCost]),
        Minigames.Games.garden.Scripts.GardenMinigameObject { _flow: var garden } => new([.. garden.Data.RewardsToShow], (garden.Data.MovesToShow.Count, Taken(garden.Data.ExtraRewards)), [garden.Price]),
        LuckyDiceMinigame { _flow: var ladder } => new([], (ladder.Data.GameStatus, ladder.Data.PositionsAmount), [ladder.RetryPrice])
        {
            Offer = OfferOf(ladder.Data), IsNextFree = ladder.Data.GameSuccessfulOrBought,
        },
        _ => throw new ArgumentException($"{game.GameId} has no page in the ledger."),
    };

    static int Taken(List<ExtraRewardModel> chests) => chests.Count(chest => chest.IsGetReward);

    // The prizes that wait for the player when a turn ends.
    static IEnumerable<ResourceModel> Waiting(MinigameItem turn)
    {
        return turn.MinigameType switch
        {
            MinigameType.WheelOfFortune => In(Saved<Wheel>()?.ExtraRewards),
            MinigameType.Garden => In(Saved<Garden>()?.ExtraRewards),
            MinigameType.LuckyDice when Saved<PlayerData>() is { } ladder && OfferOf(ladder) is { } prize => [prize],
            _ => [],
        };

        T? Saved<T>() where T : class => turn.MinigameProgress is { Length: > 0 } progress ? JsonSerializer.Deserialize<T>(progress) : null;

        static IEnumerable<ResourceModel> In(List<ExtraRewardModel>? chests) => chests?.Where(chest => chest.CanBeOpen).SelectMany(chest => chest.IdList) ?? [];
    }

    static ResourceModel? OfferOf(PlayerData ladder) => ladder.GameStatus == GameStatus.GameWon ? ladder.RewardsList[ladder.CurrentPresentIndex] : null;

    /// <summary>What the ledger notes of a game: prizes that it has given but not shown to the end, numbers that change with each move, pair and chest, and what a move can cost.</summary>
    readonly record struct Page(ResourceModel[] Given, object Progress, int[] Prices)
    {
        /// <summary>The prize that the player may take or leave.</summary>
        public ResourceModel? Offer { get; init; }

        /// <summary>True when the player has left the last prize for the next one.</summary>
        public bool IsNextFree { get; init; }
        public bool IsOver { get; init; }
    }
}
