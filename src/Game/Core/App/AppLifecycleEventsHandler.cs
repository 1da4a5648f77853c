namespace Qel.Utils;

/// <summary>Tells the game when the program is put away, comes back or ends.</summary>
public sealed class AppLifecycleEventsHandler : Component
{
    public static event BoolChangedEvent? OnPaused;
    public static event Action? OnQuit;

    public static void Init() => OpenScene.Place(new AppLifecycleEventsHandler { Object = { Name = nameof(AppLifecycleEventsHandler), Survives = true } });

    protected override void OnCreated()
    {
        App.Paused += Pause;
        App.Quitting += Quit;
    }

    protected override void OnDestroyed()
    {
        App.Paused -= Pause;
        App.Quitting -= Quit;
    }

    static void Pause(bool isPaused)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(OnPaused)) Try(() => listener(isPaused));
    }

    static void Quit()
    {
        foreach (var listener in Delegate.EnumerateInvocationList(OnQuit)) Try(listener);
    }

    // Most of them save: one that fails must not keep the others from it.
    static void Try(Action call)
    {
        try { call(); }
        catch (Exception e) { Log.Error(e); }
    }
}
