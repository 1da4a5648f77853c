namespace Minigames.Api;

/// <summary>How a minigame reports to the game.</summary>
public interface ICallbackBus
{
    Action? OnBeforeCloseWindow { get; set; }
    Dictionary<string, IGameAnalytic> EventsDictionary { get; set; }

    void OpenEvent(string id);
    void StartEvent(string id);
    void EndEvent(string id);
    void CloseEvent(string id);
    void NoMoneyEvent(string id, int cost);
    void SpendCurrency(string id, int count);
    void GetReward(string gameId, string id, int count);

    /// <summary>Lets a prize fly away from a position on the screen.</summary>
    void GetRewardAnimation(string gameId, string id, Vector3 position);
    void OpenShop(string gameId);
}
