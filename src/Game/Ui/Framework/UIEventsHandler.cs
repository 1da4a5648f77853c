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

    void OnAnimation(WindowAnimationEvent e) =>
        AudioManager.Instance?.AudioSoundModule.PlayEffect(e.EventType == WindowAnimationEvent.Type.Show ? _windowShowSound : _windowHideSound, single: false);
}
