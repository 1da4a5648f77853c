namespace Qel.Vo;

/// <summary>The picture of a thing that flies to the zone that needs it.</summary>
public sealed partial class ZoneUnlockActorParticle : Component
{
    internal float _inAnimationDurattion = .4f, _flyDuration = .8f;

    /// <summary>Raised when the picture has grown to its full size and starts to fly.</summary>
    public event Action? OnScalesUp;

    public void AnimateTo(ActorStaticType actorType, Vector2 from, Vector2 target, Action onComplete)
    {
        Object.WorldPosition = new(from, 0);
        _spriteRenderer.Sprite = ActorsStorage.Instance.GetStorageData(actorType)?.GetIcon() ?? default;
        _spriteRenderer.Alpha = 0;
        new Sequence(this)
            .Append(_spriteRenderer.FadeTo(1, _inAnimationDurattion))
            .Join(Object.ScaleTo(1, _inAnimationDurattion).Ease(Ease.OutBack).OnComplete(() =>
            {
                OnScalesUp?.Invoke();
                _particles.Object.Active = true;
            }))
            .Append(Object.MoveToWorld(new(target, 0), _flyDuration).Ease(Ease.InOutSine))
            .OnComplete(onComplete);
    }

    protected override void OnEnabled()
    {
        Object.Scale = Vector3.Zero;
        _particles.Object.Active = false;
    }
}
