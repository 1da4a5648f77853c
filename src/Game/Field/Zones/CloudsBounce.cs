namespace Qel.Vo;

/// <summary>Lets the clouds of a zone bounce and turn transparent for a moment, to show that the zone cannot open yet.</summary>
public sealed class CloudsBounce : Component
{
    const string Animate = "Animate";
    const float Seconds = 2;

    readonly List<Drawn> _renderers = [];
    readonly Animator _animator = new();
    float _materialAlphaValue = 1;
    Routine? _alpha;

    internal CloudsBounce(SceneObject clouds)
    {
        _animator[Animate] = () =>
        [
            clouds.ScaleX(1, (1.05, .1), (.98, .24), (1.02, .38), (1, .55)),
            clouds.ScaleY(1, (.92, .1), (1.06, .24), (.98, .38), (1, .55)),
            new(value => NewMaterialAlphaValue = value, [1, (.72, .18), (.72, .5), (1, 1)]),
        ];
    }

    /// <summary>Raised with true when the animation starts and with false when it ends.</summary>
    internal event Action<bool>? Moving;

    /// <summary>Set by the animation.</summary>
    public float NewMaterialAlphaValue { get; set; } = 1;

    public void AddRenderer(Drawn renderer) => _renderers.Add(renderer);

    public void StartAnimation()
    {
        StopAnimation();
        Moving?.Invoke(true);
        _animator.Play(Animate);
        _alpha = Run(FollowAlpha());
    }

    public void StopAnimation()
    {
        _alpha?.Stop();
        Rest();
    }

    public void SetAlpha(float alpha)
    {
        _materialAlphaValue = alpha;
        foreach (var renderer in _renderers) if (renderer.IsAlive()) renderer.Own.Alpha = alpha;
    }

    protected override void OnCreated() => Object.Attach(_animator);

    protected override void OnDestroyed() => _renderers.Clear();

    IEnumerator<Wait> FollowAlpha()
    {
        for (var second = 0f; second < Seconds; second += Clock.Delta)
        {
            if (NewMaterialAlphaValue != _materialAlphaValue) SetAlpha(NewMaterialAlphaValue);
            yield return Wait.Frame;
        }
        Rest();
    }

    void Rest()
    {
        SetAlpha(1);
        Moving?.Invoke(false);
    }
}
