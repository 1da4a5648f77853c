namespace Qel.Vo;

/// <summary>Lets windows be heard, and has the open ones read their texts anew when the language changes.</summary>
public sealed class UIEventsHandler : Component
{
    readonly GlobalEnums.OneShotSoundType _windowShowSound = GlobalEnums.OneShotSoundType.WindowOpen, _windowHideSound = GlobalEnums.OneShotSoundType.WindowClose;

    protected override void OnEnabled()
    {
        EventObserversDisposer.BindGameEventObserver<WindowAnimationEvent>(this, OnAnimation);
        EventObserversDisposer.BindGameEventObserver<LocalizationUpdateEvent>(this, _ =>
        {
            foreach (var window in Object.All<Window>()) if (window.IsShown) window.UpdateWindow();
        });
    }

    protected override void OnDisabled() => EventObserversDisposer.ClearEventObservers(this);

    // What stands round the field makes room for each window and comes back after it: only the window is heard.
    void OnAnimation(WindowAnimationEvent e)
    {
        if (e.Window is not GameSceneUI) (e.EventType == WindowAnimationEvent.Type.Show ? _windowShowSound : _windowHideSound).Play();
    }
}
