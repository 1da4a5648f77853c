using static Qel.Vo.NetworkErrorPopup;

namespace Qel.Vo;

/// <summary>Says whether the outside world can be reached, and tells the player when not.</summary>
public sealed class NetworkManager : SceneLookupSingleton<NetworkManager>
{
    /// <summary>The services answer on this machine: they are there whatever the network does.</summary>
    public bool IsInternetReachable { get; internal set; } = true;

    /// <summary>False when there is nothing to show.</summary>
    public bool TryShowNetworkError(NetworkErrorPopupArg? popupArg = null)
    {
        if (IsInternetReachable) return false;
        UIManager.Instance.Show<NetworkErrorPopup>(popupArg ?? new(NetworkErrorPopupType.InternetConnectionError));
        return true;
    }

    public bool TryShowNetworkError(NetworkErrorPopupType type) => TryShowNetworkError(new NetworkErrorPopupArg(type));
}
