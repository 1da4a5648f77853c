namespace Qel.Vo;

/// <summary>Shows a thing in grey while its land can be seen but is still closed, and in gold on land for sale.</summary>
public sealed class ActorFadeIn : Component, IActorComponentInitable
{
    const float GrayScaleAlpha = .8f;

    internal float _fadeDuration = .5f;
    internal int _shadowSortingOrderDelta = 100;
    ActorStatic? _targetActor;
    List<Figure> _renderers = [];
    Puppet? _skeletonAnimation;
    Material? _ownMaterial;

    Figure? Shadow => (_targetActor?.ActorVisual as SpriteRendererActorVisual)?.Shadow;

    public void InitActor(Actor actor) => _targetActor = actor as ActorStatic;

    public void SetGrayscale(bool withFadeIn)
    {
        if (!_targetActor.IsAlive()) return;
        // Few things are ever grey, so the others need no list of their parts.
        if (_renderers.Count == 0) FindParts();
        if (Shadow is { } shadow) shadow.Order -= _shadowSortingOrderDelta;
        var zone = _targetActor.CurrentTileData?.TileGroup;
        var material = zone != null && ZonesConfigStorage.Instance.IsPremiumGroup(zone.Value) ? ActorsStorage.Instance.GoldMaterial : ActorsStorage.Instance.GrayscaleMaterial;
        foreach (var renderer in _renderers) Wear(renderer, material, withFadeIn, 1);
        if (_skeletonAnimation is not { } skeleton) return;
        _ownMaterial = skeleton.Material;
        Wear(skeleton, material, withFadeIn, GrayScaleAlpha);
    }

    /// <summary>The same for something that has got new parts.</summary>
    public void ForceSetGrayscale(bool withFadeIn)
    {
        FindParts();
        SetGrayscale(withFadeIn);
    }

    public void ResetGrayscale()
    {
        if (_renderers.Count == 0 && _skeletonAnimation == null) return;
        if (Shadow is { } shadow) shadow.Order += _shadowSortingOrderDelta;
        foreach (var renderer in _renderers) Return(renderer, ActorsStorage.Instance.DefaultActorMaterial);
        if (_skeletonAnimation is { } skeleton && _ownMaterial != null) Return(skeleton, _ownMaterial);
    }

    public static Tween TweenGrayscale(Drawn target, float endValue, float duration) =>
        Tween.Value(target, () => GetGrayscaleValue(target), value => SetGrayscaleValue(target, value), endValue, duration);

    /// <summary>1 is all grey, or all gold.</summary>
    public static void SetGrayscaleValue(Drawn renderer, float value)
    {
        if (renderer.Material.Gilding > 0) renderer.Own.Gilding = value; else renderer.Own.Greyness = value;
    }

    public static float GetGrayscaleValue(Drawn renderer) => renderer.Material.Gilding > 0 ? renderer.Own.Gilding ?? 1 : renderer.Own.Greyness ?? 1;

    void FindParts()
    {
        _renderers = Object.All<Figure>();
        _skeletonAnimation = Object.FindBelow<Puppet>();
    }

    void Wear(Drawn renderer, Material material, bool withFadeIn, float alphaAfterFade)
    {
        if (!renderer.IsAlive()) return;
        renderer.Material = material;
        SetGrayscaleValue(renderer, 1);
        renderer.Alpha = withFadeIn ? 0 : GrayScaleAlpha;
        if (withFadeIn) renderer.FadeTo(alphaAfterFade, _fadeDuration);
    }

    void Return(Drawn renderer, Material material)
    {
        if (!renderer.IsAlive() || renderer.Material == material) return;
        renderer.FadeTo(1, _fadeDuration);
        TweenGrayscale(renderer, 0, _fadeDuration).OnComplete(() =>
        {
            renderer.Material = material;
            (renderer.Own.Greyness, renderer.Own.Gilding) = (null, null);
        });
    }
}
