namespace Qel.Vo.UI;

/// <summary>The picture of an object with a rotating light behind it.</summary>
public sealed class RewardComebackTargetUI : Component
{
    const float TurnSpeed = 20, FadeSeconds = .4f;

    readonly ActorUI _actorUI = new ActorUI().Size(150, 150);
    readonly Picture _effect = Piece(new Picture { Sprite = Art.ui_glow, Alpha = 0 }).Size(250, 250);
    Routine? _turning;

    public RewardComebackTargetUI() => Build(Layers([_effect, _actorUI]).Size(220, 220));

    public void SetData(Enum actorType) => _actorUI.SetActorAsync(actorType, true).Forget();

    public void PlayEffect(float delay)
    {
        _turning?.Stop();
        _effect.Alpha = 0;
        _turning = Run(Shine(delay));
    }

    IEnumerator<Wait> Shine(float delay)
    {
        yield return Wait.RealSeconds(delay);
        _effect.FadeTo(1, FadeSeconds).Unscaled();
        while (true)
        {
            _effect.Object.Angles += new Vector3(0, 0, TurnSpeed * Clock.RealDelta);
            yield return Wait.Frame;
        }
    }
}
