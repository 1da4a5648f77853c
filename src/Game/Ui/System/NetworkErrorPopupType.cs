namespace Qel.Vo;

public enum NetworkErrorPopupType
{
    InternetConnectionError,
    GoogleAccountError,
    LoadResourcesError,
    LoginError,
    SaveError,
}
