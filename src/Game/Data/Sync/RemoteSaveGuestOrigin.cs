using Gaming.Facade;

namespace Qel.Vo;

/// <summary>Plays without an account. This needs no sign-in, because the online services treat a new device as a guest.</summary>
public sealed class RemoteSaveGuestOrigin : IRemoteSaveOrigin
{
    public AccessOrigin AccessOrigin => AccessOrigin.Guest;

    public void Init() { }

    public void StartAuthProcess(Action<bool> onAuthEnd)
    {
        try
        {
            LogCategory.Info("RemoteSaveGuestOrigin auth start", LogCategory.Category.SaveManager);
            Log.Info("Logged as a guest.");
            onAuthEnd(true);
        }
        catch (HttpRequestException)
        {
            Log.Info("An error occurred on guest login.");
            Log.Info("Cant connect with server");
            onAuthEnd(false);
        }
    }

    public Task Clear() => Task.CompletedTask;
}
