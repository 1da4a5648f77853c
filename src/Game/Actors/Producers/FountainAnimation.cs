namespace Qel.Vo;

/// <summary>Plays the appearance of a fountain, and then its running water while the land below is alive.</summary>
public sealed class FountainAnimation : Component, IActorComponentInitable
{
    static readonly PuppetPart Water = new("water"), Pool = new("pool"), Stream = new("stream"), Bucket = new("bucket"), All = new("all");

    internal Puppet _animation = null!;
    internal SpriteRendererActorVisual _still = null!;
    internal string _appearAnimationName = "appear", _idleAnimationName = "idle";
    internal bool _isAutoStart;
    internal ActorStaticType prevActor;

    public Actor? Target { get; private set; }

    internal static IReadOnlyDictionary<string, Func<PuppetClip>> Clips { get; } = new Dictionary<string, Func<PuppetClip>> { ["appear"] = Appear, ["idle"] = Idle };

    public void InitActor(Actor actor) => Target = actor;

    protected override void OnStarted()
    {
        this.On<OnHealEvent>(_ => FollowLand());
        this.On<OnTileLocked>(_ => FollowLand());
        Begin().Forget();
    }

    static PuppetClip Appear() => new(.56, [
        All.ScaleX(1, (1.25, .08), (.8, .2), (1.1, .32), (1, .56)),
        All.ScaleY(1, (.6, .08), (1.3, .2), (.92, .32), (1, .56)),
    ]);

    static PuppetClip Idle() => new(2.4, [
        Pool.ScaleX(1, (1.02, .6), (.99, 1.2), (1.02, 1.8)),
        Water.ScaleY(1, (1.025, .3), (.985, .6), (1.02, .95), (.99, 1.3), (1.025, 1.6), (.99, 2)),
        Stream.ScaleX(1, (1.04, .2), (.98, .4), (1.04, .7), (.97, 1), (1.03, 1.3), (.98, 1.6), (1.03, 2)),
        Bucket.MoveY(0, (4, .6), (0, 1.2), (4, 1.8)),
        Bucket.Turn(0, (5, .6), (0, 1.2), (-5, 1.8)),
    ]);

    // On dry land, shows the still picture.
    void FollowLand()
    {
        var runs = Target is ActorStatic { CurrentTileData: { } tile } && tile.IsAlive();
        _animation.Object.Active = runs;
        if (_still.SpriteRenderer is not { } picture) return;
        _animation.Sprite = picture.Sprite;
        picture.Alpha = runs ? 0 : 1;
    }

    async Task Begin()
    {
        // Waits for the picture, which is also used by the puppet.
        await AsyncTaskHelper.WaitForSpriteLoad(_still.SpriteRenderer);
        if (!_animation.IsAlive()) return;
        FollowLand();
        // A fountain that has grown out of another one skips the appearance.
        if (_isAutoStart || prevActor.Equals(Target?.Data?.CurType)) PlayIdle();
        else
        {
            _animation.Completed += _ => PlayIdle();
            _animation.Play(_appearAnimationName);
        }
    }

    void PlayIdle()
    {
        if (_animation.IsAlive() && _animation.Playing() != _idleAnimationName) _animation.Play(_idleAnimationName, loop: true);
    }
}
