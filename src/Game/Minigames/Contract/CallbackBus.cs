namespace Minigames.Api;

public class CallbackBus(IReadOnlyDictionary<string, IGameAnalytic> hubs) : ICallbackBus
{
    public Action? OnBeforeCloseWindow { get; set; }
    public Dictionary<string, IGameAnalytic> EventsDictionary { get; set; } = new(hubs);

    public virtual void OpenEvent(string id) => EventsDictionary[id].OnOpenEvent();

    public virtual void CloseEvent(string id) => EventsDictionary[id].OnCloseEvent();

    public virtual void StartEvent(string id) => EventsDictionary[id].OnStartEvent();

    public virtual void EndEvent(string id) => EventsDictionary[id].OnEndEvent();

    public virtual void NoMoneyEvent(string id, int cost) => EventsDictionary[id].OnNoMoneyEvent(cost);

    public virtual void SpendCurrency(string id, int count) { }

    public virtual void GetReward(string gameId, string id, int count) { }

    public virtual void GetRewardAnimation(string gameId, string id, Vector3 position) { }

    public virtual void OpenShop(string gameId) => OnBeforeCloseWindow?.Invoke();
}
