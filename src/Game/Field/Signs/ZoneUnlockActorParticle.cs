namespace Qel.Vo;

/// <summary>The picture of a thing that flies to the zone that needs it.</summary>
public sealed partial class ZoneUnlockActorParticle : Component
{
    const float GrowDuration = .4f, FlyDuration = .8f;

    /// <summary>Raised when the picture has grown to its full size and starts to fly.</summary>
    public event Action? OnScalesUp;

    public void AnimateTo(ActorStaticType actorType, Vector2 from, Vector2 target, Action onComplete)
    {
        Object.WorldPosition = new(from, 0);
        _spriteRenderer.Sprite = ActorsStorage.Instance.GetStorageData(actorType)?.GetIcon() ?? default;
        _spriteRenderer.Alpha = 0;
        new Sequence(this)
            .Append(_spriteRenderer.FadeTo(1, GrowDuration))
            .Join(Object.ScaleTo(1, GrowDuration).Ease(Ease.OutBack).OnComplete(() =>
            {
                OnScalesUp?.Invoke();
                _particles.Object.Active = true;
            }))
            .Append(Object.MoveToWorld(new(target, 0), FlyDuration).Ease(Ease.InOutSine))
            .OnComplete(onComplete);
    }

    protected override void OnEnabled()
    {
        Object.Scale = Vector3.Zero;
        _particles.Object.Active = false;
    }
}
