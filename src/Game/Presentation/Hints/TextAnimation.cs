namespace Qel.Vo;

/// <summary>Lets a text rise, grow and fade out each time its object is activated.</summary>
public class TextAnimation : Component
{
    internal SceneObject _targetTransform = null!;
    internal float _animationTime = 1, _distance = 1, _maxScale = 1, _maxVectorAngle, _timeBeforeFadeout;
    internal bool _collapseTextWithFadeout;
    internal ObjectStateOnEndAnimation _stateOnEndAnimation;
    internal Vector3 _shiftPosition;
    internal Text _text = null!;

    public enum ObjectStateOnEndAnimation { Destroy, Disable }

    public ObjectStateOnEndAnimation StateOnEndAnimation { get => _stateOnEndAnimation; set => _stateOnEndAnimation = value; }
    public Text Text => _text;
    public Rect RectTransform => Object.Rect;

    /// <summary>How far the text rises slowly, while it is read.</summary>
    protected virtual float SlowWay => _distance;

    /// <summary>The area on the field where the text will be read when it starts at this place.</summary>
    internal Box SpaceFrom(Vector3 place)
    {
        var end = new Vector2(place.X + _shiftPosition.X, place.Y + _shiftPosition.Y + _distance);
        var half = _text.Measure() * (WorldCanvas.Unit * _maxScale / 2);
        return new(end - half - new Vector2(0, SlowWay), end + half);
    }

    public virtual IEnumerator<Wait> PlayAnimation()
    {
        Tween.KillAll(_targetTransform);
        Object.WorldPosition += _shiftPosition with { Z = 0 };
        // Only a text or a figure can fade; any other object just stays.
        var look = _targetTransform.Find<Text>() ?? (Drawn?)_targetTransform.Find<Figure>();
        if (look != null) look.Alpha = 1;
        var (sin, cos) = MathF.SinCos(Chance.Between(-_maxVectorAngle, _maxVectorAngle) * MathF.PI / 180);
        if (_distance > 0) _targetTransform.MoveToWorld(Object.WorldPosition + new Vector3(-sin, cos, 0) * _distance, _animationTime);
        _targetTransform.ScaleTo(_maxScale, _animationTime);

        yield return Wait.Seconds(_timeBeforeFadeout);
        if (look == null) yield break;
        var seconds = Math.Max(0, _animationTime - _timeBeforeFadeout);
        if (_collapseTextWithFadeout) _targetTransform.ScaleTo(0, seconds);
        yield return look.FadeTo(0, seconds);
        OnAnimationFinished();
    }

    public virtual void OnAnimationFinished()
    {
        switch (_stateOnEndAnimation)
        {
            case ObjectStateOnEndAnimation.Disable: Object.Active = false; break;
            case ObjectStateOnEndAnimation.Destroy: Object.Destroy(); break;
            default: Log.Warning($"[{nameof(TextAnimation)}] There is no finish state: {_stateOnEndAnimation}"); break;
        }
    }

    protected override void OnEnabled() => Run(PlayAnimation());

    protected override void OnDisabled() => StopRoutines();
}
