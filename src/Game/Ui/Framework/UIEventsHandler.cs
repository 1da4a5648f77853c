namespace Qel.Vo;

/// <summary>Plays the sounds of windows, and updates the texts of open windows when the language changes.</summary>
public sealed class UIEventsHandler : Component
{
    readonly GlobalEnums.OneShotSoundType _windowShowSound = GlobalEnums.OneShotSoundType.WindowOpen, _windowHideSound = GlobalEnums.OneShotSoundType.WindowClose;

    protected override void OnEnabled()
    {
        this.On<WindowAnimationEvent>(OnAnimation);
        this.On<LocalizationUpdateEvent>(_ =>
        {
            foreach (var window in Object.All<Window>()) if (window.IsShown) window.UpdateWindow();
        });
    }

    protected override void OnDisabled() => EventObserversDisposer.ClearEventObservers(this);

    // The interface around the field slides away for each window and returns later. It has no sound, so that only the window is heard.
    void OnAnimation(WindowAnimationEvent e)
    {
        if (e.Window is not GameSceneUI) (e.EventType == WindowAnimationEvent.Type.Show ? _windowShowSound : _windowHideSound).Play();
    }
}
