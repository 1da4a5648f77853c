namespace Qel.Vo;

/// <summary>Zooms in when a place opens, which makes it playable, and zooms out when the player leaves.</summary>
public sealed class CameraAnimationBehaviour(CameraBehaviour camera) : SceneLookupSingleton<CameraAnimationBehaviour>
{
    internal const float ZoomSeconds = 1;

    // The room for the button for levels and half of a big object, as a share of half the window's height.
    const float ButtonShare = .7f;

    Vector3? _startupPos;
    Vector3 _startCameraPotion;
    Vector3? _goal;
    float? _startZoomFactor;

    static LevelData? Level => GameLevelManager.CurLevelInstance?.LevelData;

    public void SetStartupPos(Vector3 pos)
    {
        _startupPos = pos;
        Place();
    }

    /// <summary>The position that the camera moves to while it zooms in.</summary>
    public void SetGoal(Vector3 goal) => _goal = goal;

    /// <summary>When the button for levels would cover the place, moves the goal to the right until the place appears beside it.</summary>
    public void ShowBesideButton(Vector3 place)
    {
        var start = Level!.CameraStartPos;
        var left = place.X + camera.ArrivalSize * (ButtonShare - Screen.Size.X / Screen.Size.Y);
        var isInView = Math.Abs(place.Y - start.Y) < camera.ArrivalSize;
        if (isInView && start.X < left) SetGoal(new(left, start.Y, 0));
    }

    /// <summary>The camera size at the end of the zoom.</summary>
    public void SetStartupZoomFactor(float factor) => _startZoomFactor = factor;

    public void StartZoomIn(bool isClearStart) => Run(ZoomIn(isClearStart));

    public void StartZoomOut()
    {
        StopRoutines();
        camera.IsActive = false;
        UIManager.Instance.HideAll();
        Tween.KillAll(camera.Object);
        camera.Object.MoveTo(_startCameraPotion, ZoomSeconds);
        SizeTo(Level!.PublicStartZoomFromTo.X, ZoomSeconds).Id("ZoomOut");
    }

    protected override void OnCreated() => Place();

    protected override void OnDestroyed() => Tween.KillAll(camera.Camera);

    void Place()
    {
        if (_startupPos == null && Level == null) return;
        var place = _startupPos ?? new(Level!.CameraStartPos, 0);
        camera.Object.Position = _startCameraPotion = place with { Z = camera.Object.Position.Z };
    }

    IEnumerator<Wait> ZoomIn(bool isClearStart)
    {
        camera.Camera.Size = Level!.PublicStartZoomFromTo.X;
        yield return Wait.Frame;
        var zoom = SizeTo(_startZoomFactor ?? camera.ArrivalSize, ZoomSeconds).Id("ZoomIn");
        if (_goal is { } goal) camera.FocusAtPosition(goal, ZoomSeconds, 0);
        // A window that stops time, like that of a level's goals, stops the zoom too. It can be closed only on an unlocked screen.
        yield return Wait.Until(() => zoom.IsOver || TimeController.IsPausedTime);
        LevelLoadingScreen.Instance?.UnlockScreen(true);
        yield return zoom;
        new LevelBecamePlayableEvent(isClearStart).Invoke();
        CullingManager.Instance?.ForceUpdate();
        CullingManager.Instance?.Activate();
    }

    Tween SizeTo(float size, float seconds) => Tween.Value(camera.Camera, () => camera.Camera.Size, value => camera.Camera.Size = value, size, seconds);
}
