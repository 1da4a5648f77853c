namespace Qel.Vo;

/// <summary>Base of the components that change with the time of day.</summary>
public abstract class GameTimeObserver : Component
{
    bool isRegistered;

    public abstract void OnNext(GameTime time);

    public void Register()
    {
        if (isRegistered || Scene.First<GameTimeEmitter>() is not { } emitter) return;
        emitter.Register(this);
        isRegistered = true;
    }

    protected override void OnStarted() => Run(RegisterLater());

    IEnumerator<Wait> RegisterLater()
    {
        for (Register(); !isRegistered; Register()) yield return Wait.Frame;
    }
}
