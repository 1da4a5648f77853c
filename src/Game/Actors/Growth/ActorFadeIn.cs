namespace Qel.Vo;

/// <summary>Shows a thing in grey while its land is visible but closed, or in gold on land for sale.</summary>
public sealed class ActorFadeIn : Component, IActorComponentInitable
{
    const float GrayScaleAlpha = .65f, FadeDuration = .5f;
    const int ShadowSortingOrderDelta = 100;

    ActorStatic? _targetActor;

    // The previous material of each part. Null for most things, since few are ever grey.
    Dictionary<Drawn, Material>? _coloured;

    Figure? Shadow => (_targetActor?.ActorVisual as SpriteRendererActorVisual)?.Shadow;

    public void InitActor(Actor actor) => _targetActor = actor as ActorStatic;

    /// <summary>Can be called again when a grey thing has new parts.</summary>
    public void SetGrayscale(bool withFadeIn)
    {
        if (!_targetActor.IsAlive()) return;
        if (_coloured == null && Shadow is { } shadow) shadow.Order -= ShadowSortingOrderDelta;
        _coloured ??= [];
        var zone = _targetActor.CurrentTileData?.TileGroup;
        var material = zone != null && ZonesConfigStorage.Instance.IsPremiumGroup(zone.Value) ? ActorsStorage.Instance.GoldMaterial : ActorsStorage.Instance.GrayscaleMaterial;
        foreach (var renderer in Object.All<Figure>()) Wear(renderer, material, withFadeIn);
        if (Object.FindBelow<Puppet>() is { } puppet) Wear(puppet, material, withFadeIn);
    }

    public void ResetGrayscale()
    {
        if (_coloured == null) return;
        if (Shadow is { } shadow) shadow.Order += ShadowSortingOrderDelta;
        foreach (var (renderer, own) in _coloured) Return(renderer, own);
        _coloured = null;
    }

    public static Tween TweenGrayscale(Drawn target, float endValue, float duration) =>
        Tween.Value(target, () => GetGrayscaleValue(target), value => SetGrayscaleValue(target, value), endValue, duration);

    /// <summary>1 means fully grey or golden.</summary>
    public static void SetGrayscaleValue(Drawn renderer, float value)
    {
        if (renderer.Material.Gilding > 0) renderer.Own.Gilding = value; else renderer.Own.Greyness = value;
    }

    public static float GetGrayscaleValue(Drawn renderer) => renderer.Material.Gilding > 0 ? renderer.Own.Gilding ?? 1 : renderer.Own.Greyness ?? 1;

    void Wear(Drawn renderer, Material material, bool withFadeIn)
    {
        _coloured!.TryAdd(renderer, renderer.Material);
        renderer.Material = material;
        SetGrayscaleValue(renderer, 1);
        renderer.Alpha = withFadeIn ? 0 : GrayScaleAlpha;
        if (withFadeIn) renderer.FadeTo(GrayScaleAlpha, FadeDuration);
    }

    void Return(Drawn renderer, Material material)
    {
        if (!renderer.IsAlive()) return;
        renderer.FadeTo(1, FadeDuration);
        TweenGrayscale(renderer, 0, FadeDuration).OnComplete(() =>
        {
            renderer.Material = material;
            (renderer.Own.Greyness, renderer.Own.Gilding) = (null, null);
        });
    }
}
