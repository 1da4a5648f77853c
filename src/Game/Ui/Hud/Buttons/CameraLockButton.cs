namespace Qel.Vo;

/// <summary>Locks the view, so that a drag that misses a bird does not move the field.</summary>
public sealed partial class CameraLockButton : Component, IFrame
{
    const float Push = 30;

    [Inject] internal CameraBehaviour _cameraBehaviour = null!;
    Vector2 _from;

    /// <summary>Locks or unlocks the view.</summary>
    public void ChangeCameraState() => _cameraBehaviour.IsBlockedByUIButton ^= true;

    // Reminds a player who tries to drag the locked view that the lock is on.
    void IFrame.OnFrame()
    {
        if (!_cameraBehaviour.IsBlockedByUIButton || Input.Touches is not [{ BeganOnInterface: false } touch, ..]) return;
        if (touch.Phase == TouchPhase.Began) _from = touch.Place;
        else if (!_cameraBehaviour.IsLockedByActor && Vector2.Distance(_from, touch.Place) > Push * Screen.Scale) Tell();
    }

    protected override void OnCreated() => Object.Find<Button>()!.Click += () =>
    {
        ChangeCameraState();
        var isLocked = _cameraBehaviour.IsBlockedByUIButton;
        (_lockIcon.Sprite, _buttonBG.Sprite) = isLocked ? (_lockedIcon, _lockedBG) : (_openedIcon, _unlockedBG);
        if (isLocked) Tell();
    };

    void Tell() => _hint.TryShowHint(LocalizationManager.Instance.Translate("[hud_view_locked]"));
}
