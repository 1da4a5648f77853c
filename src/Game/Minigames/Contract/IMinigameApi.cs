using MiniGames.Api.Models;
using Minigames.Scripts.ExtraRewards;
using Qel.Vo;

namespace MiniGames.Api;

/// <summary>What the game does for its minigames.</summary>
public interface IMinigameApi
{
    void SaveMiniGameProgress(string gameId, string progress);
    string GetMiniGameLastProgress(string gameId);
    void ClearAllMinigamesProgress();
    void ClearMinigameProgress(string gameId);
    decimal GetCurrencyAmount(CurrencyType type);
    void SpendCurrency(string gameId, CurrencyType type, int amount, Action? onSuccess, Action? onFail);
    void InitLocalization();
    string GetGlobalLocalization();
    void SwitchLocalization(Language language);
    string GetLocalizedText(string id);
    List<ResourceModel> GetRewardsList(string gameId, int minRewardsCount);
    ExtraRewardModel GetChestRewardsModel(int index);
    ExtraRewardModel GetChestRewardsModel(int index, int requiredAmount);
    void InitMinigamesConfig();
    int GetGameplayConfigValue(string id);
}
