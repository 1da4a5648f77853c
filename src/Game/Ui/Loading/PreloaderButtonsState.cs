using static Qel.Vo.AnalyticLoadFlowEvent;
using SaveOrigin = Qel.Vo.RemoteSaveManager.SaveOrigin;

namespace Qel.Vo;

/// <summary>Lets a new player start at once or sign in to continue an earlier game.</summary>
public sealed class PreloaderButtonsState : Component
{
    readonly ButtonWidget _loginGuest = LeafButton([Label("[win_login_guest]", 36)]), _loginFacebook = Button("[win_login_account]");
    TaskCompletionSource _waiter = new();
    bool _isBlocked;

    public PreloaderButtonsState() => Build(Row(16, [_loginGuest.Size(320, 76), _loginFacebook.Size(190, 60)]));

    public void Activate()
    {
        (_isBlocked, Object.Active) = (false, true);
        _loginGuest.Click += () => WaitFor(_loginGuest, LoginGuest).Forget();
        _loginFacebook.Click += () => WaitFor(_loginFacebook, LoginFacebook).Forget();
    }

    public void Deactivate()
    {
        Object.Active = false;
        _loginGuest.ForgetClicks();
        _loginFacebook.ForgetClicks();
    }

    public Task StartLoading() => (_waiter = new()).Task;

    internal static Task<bool> LoginGuest()
    {
        new AnalyticLoadFlowEvent(Step.LoginGuestPressed, false).Invoke();
        return Login(SaveOrigin.Guest);
    }

    static Task<bool> LoginFacebook()
    {
        new AnalyticLoadFlowEvent(Step.LoginFacebookPressed, false).Invoke();
        return Login(SaveOrigin.Facebook);
    }

    static Task<bool> Login(SaveOrigin origin)
    {
        var login = new TaskCompletionSource<bool>();
        RemoteSaveManager.Instance!.StartLoginWithOrigin(origin, isDone => login.TrySetResult(isDone));
        return login.Task;
    }

    // Allows only one login at a time, whichever button started it.
    async Task WaitFor(Button pressed, Func<Task<bool>> login)
    {
        if (_isBlocked) return;
        (_isBlocked, pressed.Interactable) = (true, false);
        var isDone = await login();
        (_isBlocked, pressed.Interactable) = (false, true);
        if (isDone) _waiter.TrySetResult();
    }
}
