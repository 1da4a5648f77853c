namespace Qel.Vo;

/// <summary>Demonstrates one or two taps on a target, over and over.</summary>
public sealed class TutorialFingerTap : TutorialFinger, ILateFrame
{
    const float TapSeconds = .16f, RestSeconds = .7f;

    static readonly Vector3 _lifted = new(16, -16, 0);

    Func<Component?> _target = () => null;
    int _taps;

    public void StartAnimation(Func<Component?> target, bool isTwice)
    {
        (_target, _taps) = (target, isTwice ? 2 : 1);
        Follow();
    }

    void ILateFrame.OnLateFrame() => Follow();

    void Follow()
    {
        var area = TutorialTarget.AreaOf(_target());
        _group.Alpha = area == null ? 0 : 1;
        if (area is not { Centre: var centre }) return;
        _place.WorldPosition = new(centre, 0);
        // Mirrors the wing where it would leave the screen or cover the dialog.
        var room = _finger.Object.Rect.Size * Screen.Scale;
        var isTaken = centre.Y < room.Y || Scene.First<TutorialDialog>()?.Words.Overlaps(new(centre - new Vector2(0, room.Y), centre + new Vector2(room.X, 0))) == true;
        _place.Scale = new(centre.X + room.X > Screen.Size.X ? -1 : 1, isTaken ? -1 : 1, 1);
    }

    protected override IEnumerator<Wait> Show()
    {
        _finger.Object.Position = _lifted;
        while (true)
        {
            for (var i = 0; i < _taps; i++)
            {
                yield return _finger.MoveTo(default, TapSeconds).Ease(Ease.InQuad).Unscaled();
                yield return _finger.MoveTo(_lifted, TapSeconds).Unscaled();
            }
            yield return Wait.RealSeconds(RestSeconds);
        }
    }
}
