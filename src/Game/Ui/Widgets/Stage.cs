namespace Qel.Vo.UI;

/// <summary>Hides the game at great moments, behind rays that turn slowly.</summary>
public sealed partial class Stage : Component, IFrame
{
    const float DegreesASecond = 6, FadeSeconds = .7f, BirdSeconds = .3f, Tilt = 25;

    public void OnFrame() => _rays.Angles += new Vector3(0, 0, DegreesASecond * Clock.RealDelta);

    /// <summary>Birds swing in, and the bunting drops.</summary>
    public void Open()
    {
        _group.Alpha = 0;
        _group.FadeTo(1, FadeSeconds).Unscaled();
        SwingIn(_left, Tilt);
        SwingIn(_right, -Tilt);
        for (var i = 0; i < _bunting.Length; i++)
        {
            var bunting = _bunting[i];
            bunting.Position = new(i == 0 ? -70 : 70, 140, 0);
            new Sequence(bunting).Append(bunting.MoveTo(new(i == 0 ? 20 : -20, -20, 0), .15f).Ease(Ease.OutCirc)).Append(bunting.MoveTo(default, .3f).Ease(Ease.OutCirc)).Delay(i * .15f).Unscaled();
        }
    }

    public IEnumerator<Wait> Close()
    {
        foreach (var bunting in _bunting) bunting.MoveTo(new(0, 500, 0), BirdSeconds).Unscaled();
        _left.TurnTo(new(0, 0, Tilt), BirdSeconds).Unscaled();
        _right.TurnTo(new(0, 0, -Tilt), BirdSeconds).Unscaled();
        yield return _group.FadeTo(0, FadeSeconds).Unscaled();
    }

    static void SwingIn(SceneObject bird, float from)
    {
        bird.Angles = new(0, 0, from);
        bird.TurnTo(default, BirdSeconds).Unscaled();
    }
}
