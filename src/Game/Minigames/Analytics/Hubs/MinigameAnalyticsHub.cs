using Minigames.Api;

namespace Qel.Vo.Minigame;

/// <summary>Reports the events that all minigames share.</summary>
public abstract class MinigameAnalyticsHub(string gameId) : IGameAnalytic
{
    public void OnStartEvent() { }

    public void OnEndEvent() { }

    public void OnOpenEvent() => new AnalyticMinigameOpenEvent(gameId).Invoke();

    public void OnCloseEvent() => new AnalyticMinigameCloseEvent(gameId).Invoke();

    public void OnNoMoneyEvent(int cost) => new AnalyticMinigameNoMoneyEvent(gameId, cost).Invoke();

    public void OnRewardEvent(string resource, int worth) => new AnalyticMinigameRewardEvent(gameId, resource, worth).Invoke();

    public abstract void OnDiamondsClickEvent();
}
