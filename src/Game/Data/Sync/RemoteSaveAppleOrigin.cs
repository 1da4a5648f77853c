using Gaming.Facade;
using SaveOrigin = Qel.Vo.RemoteSaveManager.SaveOrigin;

namespace Qel.Vo;

public sealed class RemoteSaveAppleOrigin : RemoteSaveSocialOrigin
{
    public override AccessOrigin AccessOrigin => AccessOrigin.AppleId;

    public override void StartAuthProcess(Action<bool> onAuthEnd) => Authenticate(onAuthEnd).Forget();

    async Task Authenticate(Action<bool> onAuthEnd)
    {
        if (IsOffline() || !ISocialLogin.Services.TryGetValue(SaveOrigin.Apple, out var service))
        {
            onAuthEnd(false);
            return;
        }
        ShowLock();
        try
        {
            var result = await service.LogIn();
            if (result.Token == null)
            {
                Log.Error("Error: " + result.Error);
                throw new InvalidOperationException("Login apple exception");
            }
            Log.Info("Sign in with Apple returned a user");
            var isDone = await LoginSocialPocess(result.Token, SaveOrigin.Apple);
            Log.Info("Logined thrue apple");
            onAuthEnd(isDone);
        }
        catch (Exception ex)
        {
            Log.Info("An error occured on apple login.");
            Log.Error(ex);
            HideLock();
            onAuthEnd(false);
        }
    }
}
