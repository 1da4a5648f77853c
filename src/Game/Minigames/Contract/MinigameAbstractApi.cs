using System.Text.Json;
using Minigames.Games.card_king.Scripts;
using Minigames.Games.lucky_dice.Scripts;
using Minigames.Scripts;
using Minigames.Scripts.ExtraRewards;
using MiniGames.Api;
using MiniGames.Api.Models;
using Qel.Vo;
using RareraZeVevodozi;
using WheelOfFortune;

namespace Minigames.Api;

/// <summary>The only connection between the minigames and the rest of the game.</summary>
public abstract class MinigameAbstractApi
{
    bool _needCrystalSpendingWarning = true;

    protected MinigameAbstractApi() => CallbackBus = new CallbackBus(new Dictionary<string, IGameAnalytic>
    {
        [MinigameIdentificators.CardKing] = new CardKingAnalyticsHub(),
        [MinigameIdentificators.LuckyDice] = new LuckyDiceAnalyticsHub(),
        [MinigameIdentificators.Garden] = new GardenAnalyticsHub(),
        [MinigameIdentificators.WheelOfFortune] = new WheelOfFortuneAnalyticsHub(),
    });

    /// <summary>Raised to ask the player whether the action may cost that many crystals.</summary>
    public event Action<int, Action>? OnShowSpendCrystalWarning;
    public event Action? OnCurrencyChanged;

    /// <summary>Raised when there are too few crystals.</summary>
    public event Action? OnFailSpendCurrency;
    public event Action? OnDailyChancesUpdated;

    /// <summary>Raised when a game is selected in the list. The flag tells whether its turn has begun.</summary>
    public event Action<string, bool>? OnMinigameSelected;

    public ICallbackBus CallbackBus { get; protected set; }

    /// <summary>True until the player has once agreed to spend crystals since the start of the program.</summary>
    public bool NeedCrystalSpendWarning => _needCrystalSpendingWarning;

    public virtual Sprite? LoadSprite(string name) => null;

    public void AddEvent(string id, float time, float delay) => MiniGamesOrganizer.Instance?.CreateSelector(id, time, delay);

    public void UpdateEvent(string id, float time, float delay) => MiniGamesOrganizer.Instance?.UpdateSelector(id, time, delay);

    public bool GetIsEventStarted(string id) => MiniGamesOrganizer.Instance?.GetIsEventStarted(id) == true;

    public void MoveEventToActiveState(string id) => MiniGamesOrganizer.Instance?.MoveEventToActiveState(id);

    public void MoveEventToWaitingState(string id) => MiniGamesOrganizer.Instance?.MoveEventToWaitingState(id);

    public void EndEvent(string id) => MiniGamesOrganizer.Instance?.EndEvent(id);

    public void MoveOrganizerToIdleState() => MiniGamesOrganizer.Instance?.OpenFirstSelector();

    public abstract void SaveMiniGameProgress(string gameId, string progress);

    public void SaveProgress<T>(string gameId, T progress) => SaveMiniGameProgress(gameId, JsonSerializer.Serialize(progress));

    /// <summary>Null when nothing is saved, or when isWhole rejects it.</summary>
    public T? LoadProgress<T>(string gameId, Predicate<T> isWhole) where T : class
    {
        if (GetMiniGameLastProgress(gameId) is not { Length: > 0 } text) return null;
        try
        {
            if (JsonSerializer.Deserialize<T>(text) is { } progress && isWhole(progress)) return progress;
        }
        catch (JsonException e) { Log.Error($"The saved {gameId} cannot be read: {e.Message}"); }
        return null;
    }

    /// <summary>The saved progress; empty when there is none.</summary>
    public abstract string GetMiniGameLastProgress(string gameId);

    public abstract void ClearMinigameProgress(string gameId);

    public virtual string GetLocalizedText(string id) => "";

    /// <summary>The translated name of an object of the main game.</summary>
    public virtual string GetLocalizedResourceNameFromCoreGame(string stringId) => "";

    public abstract int GetGameplayConfigValue(string id);

    /// <summary>Different prizes for a game. Empty when there are fewer than minRewardsCount.</summary>
    public abstract List<ResourceModel> GetRewardsList(string gameId, int minRewardsCount);

    /// <summary>The prizes of a chest. Chests count from 1.</summary>
    public abstract ExtraRewardModel GetChestRewardsModel(int index);

    public abstract ExtraRewardModel GetChestRewardsModel(int index, int requiredAmount);

    /// <summary>All chests of a game. Its settings begin with this prefix.</summary>
    public List<ExtraRewardModel> GetChests(string settings) =>
        [.. Enumerable.Range(1, GetGameplayConfigValue($"{settings}_extra_reward_count")).Select(i => GetChestRewardsModel(i, GetGameplayConfigValue($"{settings}_extra_{i}")))];

    public virtual RewardFilter? RewardFiltration(string gameId) => null;

    /// <summary>Seconds until a new day brings new free turns; 0 when the turn of the game ends before.</summary>
    public abstract int GetSecondsToNewTurns(string gameId);

    public abstract decimal GetCurrencyAmount(CurrencyType type);

    public abstract void SpendCurrency(string gameId, CurrencyType type, int amount, Action? onSuccess, Action? onFail);

    public void UpdateDailyChance() => OnDailyChancesUpdated?.Invoke();

    public void ShowCrystalWarning(int price, Action? callback) => OnShowSpendCrystalWarning?.Invoke(price, () =>
    {
        callback?.Invoke();
        _needCrystalSpendingWarning = false;
    });

    /// <summary>Calls pay at once, or after the player has agreed to spend crystals. A player with too few is not asked, since pay tells him.</summary>
    internal void PayCrystals(int price, Action pay)
    {
        if (price > 0 && NeedCrystalSpendWarning && GetCurrencyAmount(CurrencyType.Hard) >= price) ShowCrystalWarning(price, pay);
        else pay();
    }

    internal void SelectMinigame(string id, bool isStarted) => OnMinigameSelected?.Invoke(id, isStarted);

    protected void CurrencyChanged() => OnCurrencyChanged?.Invoke();

    protected void SpendingFailed() => OnFailSpendCurrency?.Invoke();
}
