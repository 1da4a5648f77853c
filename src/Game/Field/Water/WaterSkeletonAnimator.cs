namespace Qel.Vo;

/// <summary>Animates water that lies on the field: it splashes, wobbles and drips.</summary>
public sealed class WaterSkeletonAnimator : BaseSkeletonAnimator, IActorComponentInitable
{
    static readonly PuppetPart All = new("all");

    internal SpriteRendererActorVisual _actorVisual = null!;
    Ongoing? _current;

    public const string AnimalCollectedSpawnAnimation = "collected", AnimalDragAnimation = "carried", AnimalDropAnimation = "dropped", GroundTapAnimation = "poured";

    internal static IReadOnlyDictionary<string, Func<PuppetClip>> Clips { get; } = new Dictionary<string, Func<PuppetClip>>
    {
        [AnimalCollectedSpawnAnimation] = Collected, [AnimalDragAnimation] = Carried, [AnimalDropAnimation] = Dropped, [GroundTapAnimation] = Poured,
    };

    public void InitActor(Actor actor) => _animation.Object.Active = false;

    public override void PlayAnimation(string animation, bool loop, Action? onComplete = null) => Play(animation, loop, onComplete).Forget();

    public void SetSpriteActive(bool isActive)
    {
        if (_actorVisual.SpriteRenderer is { } picture) picture.Enabled = isActive;
    }

    /// <summary>Plays the splash when a bird has dropped the water.</summary>
    internal void Land()
    {
        SetSpriteActive(false);
        PlayAnimation(AnimalDropAnimation, false, () => SetSpriteActive(true));
    }

    static PuppetClip Collected() => new(.28, [
        All.ScaleX(1, (.84, .08), (1.08, .18), (1, .28)),
        All.ScaleY(1, (1.18, .08), (.94, .18), (1, .28)),
    ]);

    static PuppetClip Carried() => new(.64, [
        All.ScaleX(1, (1.05, .16), (1, .32), (.95, .48)),
        All.ScaleY(1, (.95, .16), (1, .32), (1.05, .48)),
        All.Turn(0, (4, .16), (0, .32), (-4, .48)),
    ]);

    static PuppetClip Dropped() => new(.4, [
        All.ScaleX(1, (1.2, .08), (.92, .2), (1.04, .3), (1, .4)),
        All.ScaleY(1, (.78, .08), (1.1, .2), (.97, .3), (1, .4)),
    ]);

    // The water squats, jumps up as drops and disappears.
    static PuppetClip Poured() => new(.24, [
        All.ScaleX(1, (1.22, .08), (.6, .17), (0, .24)),
        All.ScaleY(1, (.7, .08), (1.35, .17), (0, .24)),
        All.MoveY((0, .08), (-30, .17)),
    ]);

    async Task Play(string animation, bool loop, Action? onComplete)
    {
        // Water in a bird's beak has no record, so the picture is copied from the actor.
        if (_actorVisual.SpriteRenderer is { } picture) (_animation.Sprite, _animation.Material) = (picture.Sprite, picture.Material);
        _animation.Object.Active = true;
        // Clears the previous animation first, so that the code waiting for its end does not hide the new one.
        _current = null;
        var play = _current = _animation.Play(animation, loop);
        if (loop) return;
        await play.End;
        if (!_animation.IsAlive() || _current != play) return;
        _animation.Object.Active = false;
        onComplete?.Invoke();
    }
}
