namespace Qel.Vo;

public sealed partial class NetworkManager : SceneLookupSingleton<NetworkManager>
{
    public bool IsInternetReachable => true;

    /// <summary>False when there is nothing to show.</summary>
    public bool TryShowNetworkError(NetworkErrorPopupType type) => default;
}
