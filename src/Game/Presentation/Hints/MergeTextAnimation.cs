/*
 * Replaces the tweens of its base class with a frame loop: the text grows from nothing on its way
 * to a target point, waits, fades and ends through OnAnimationFinished.
 */
namespace Qel.Vo;

/// <summary>A tilted text that jumps out of a merge and then stays for a moment.</summary>
public sealed class MergeTextAnimation : TextAnimation
{
    internal float _timeBeforeStartFireworks = .35f;
    /// <summary>
    /// Pairs are value and time: the width reaches 1.15 at 85% of the jump, then settles at 1.
    /// </summary>
    internal Curve _bounceCurve = [0, (.6, .5), (1.15, .85), 1];

    protected override float SlowWay => 0;

    public override IEnumerator<Wait> PlayAnimation()
    {
        Object.WorldPosition += _shiftPosition with { Z = 0 };
        var (sin, cos) = MathF.SinCos(Chance.Between(-_maxVectorAngle, _maxVectorAngle) * MathF.PI / 180);
        var (start, target) = (_targetTransform.WorldPosition, Object.WorldPosition + new Vector3(-sin, cos, 0) * _distance);
        _targetTransform.Scale = Vector3.Zero;
        _text.Alpha = 1;
        for (var time = 0f; time < _timeBeforeStartFireworks;)
        {
            time += Clock.Delta;
            // The cap makes the last step land exactly on the target, however long the frame was.
            var share = Math.Min(time / _timeBeforeStartFireworks, 1);
            _targetTransform.Scale = new Vector3(_bounceCurve.At(share), share, share) * _maxScale;
            _targetTransform.WorldPosition = Vector3.Lerp(start, target, share);
            yield return Wait.Frame;
        }
        yield return Wait.Seconds(_timeBeforeFadeout);
        // Both waits start after the jump: .35 + .7 + .8 gives 1.85 seconds for a cheer with an
        // _animationTime of 1.5.
        yield return _text.FadeTo(0, Math.Max(0, _animationTime - _timeBeforeFadeout));
        OnAnimationFinished();
    }
}
