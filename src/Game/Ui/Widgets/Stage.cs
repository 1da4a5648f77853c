namespace Qel.Vo.UI;

/// <summary>Covers the game with slowly turning rays for important moments.</summary>
public sealed partial class Stage : Component, IFrame
{
    const float DegreesASecond = 6, FadeSeconds = .7f, BirdSeconds = .3f, Tilt = 25, HalfBird = 120;

    static double _handedOverAt = -1;

    // True when the next window also has a stage.
    static bool IsFollowed => UIManager.Instance.Stack.PendingCommand is { CommandType: UICommand.Type.Show } next && next.Window.Object.FindBelow<Stage>() != null;

    /// <summary>Shows bunting at both sides.</summary>
    internal bool IsFestive { set { foreach (var bunting in _bunting) bunting.Active = value; } }

    /// <summary>Replaces the pictures of the two birds.</summary>
    internal (Sprite Left, Sprite Right) Birds { set => (_leftBird!.Sprite, _rightBird!.Sprite) = value; }

    // The angle depends only on the time, so that the next stage continues the movement.
    public void OnFrame() => _rays.Object.Angles = new(0, 0, (float)(Clock.RealSeconds * DegreesASecond % 360));

    protected override void OnEnabled()
    {
        Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDisabled() => Screen.Resized -= Fit;

    /// <summary>Lets the birds swing in and the bunting drop. Directly after another stage, only the birds move.</summary>
    public void Open()
    {
        SwingIn(_left, Tilt);
        SwingIn(_right, -Tilt);
        _group.Alpha = 1;
        foreach (var bunting in _bunting) bunting.Position = default;
        if (Clock.RealSeconds == _handedOverAt) return;
        _group.Alpha = 0;
        _group.FadeTo(1, FadeSeconds).Unscaled();
        for (var i = 0; i < _bunting.Length; i++)
        {
            var bunting = _bunting[i];
            bunting.Position = new(i == 0 ? -70 : 70, 140, 0);
            new Sequence(bunting).Append(bunting.MoveTo(new(i == 0 ? 20 : -20, -20, 0), .15f).Ease(Ease.OutCirc)).Append(bunting.MoveTo(default, .3f).Ease(Ease.OutCirc)).Delay(i * .15f).Unscaled();
        }
    }

    /// <summary>Closes the stage. When it is already half faded, the rest takes less time.</summary>
    public IEnumerator<Wait> Close()
    {
        _left.TurnTo(new(0, 0, Tilt), BirdSeconds).Unscaled();
        _right.TurnTo(new(0, 0, -Tilt), BirdSeconds).Unscaled();
        if (IsFollowed)
        {
            yield return Wait.RealSeconds(BirdSeconds);
            _handedOverAt = Clock.RealSeconds;
            yield break;
        }
        foreach (var bunting in _bunting) bunting.MoveTo(new(0, 500, 0), BirdSeconds).Unscaled();
        yield return _group.FadeTo(0, FadeSeconds * _group.Alpha).Unscaled();
    }

    // Hides the birds when the panel would cover them almost completely.
    void Fit() => _left.Active = _right.Active = Screen.Size.X / Screen.Scale >= PanelWidth + 2 * HalfBird;

    static void SwingIn(SceneObject bird, float from)
    {
        bird.Angles = new(0, 0, from);
        bird.TurnTo(default, BirdSeconds).Unscaled();
    }
}
