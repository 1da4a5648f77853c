namespace Minigames.Api;

/// <summary>Reports the events of one minigame.</summary>
public interface IGameAnalytic
{
    void OnStartEvent();
    void OnEndEvent();
    void OnOpenEvent();
    void OnCloseEvent();
    void OnNoMoneyEvent(int cost);
    void OnRewardEvent(string resource, int worth);
    void OnDiamondsClickEvent();
}
