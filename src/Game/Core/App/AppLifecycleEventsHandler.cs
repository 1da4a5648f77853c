namespace Qel.Utils;

/// <summary>Raises events when the program is put into the background, comes back or ends.</summary>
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

    // Each listener is guarded, because most of them save: a failure must not stop the others.
    static void Try(Action call)
    {
        try { call(); }
        catch (Exception e) { Log.Error(e); }
    }
}
