using R3;

namespace Qel.Vo.UI;

/// <summary>Fades all parts below its object, including puppets. Parts that were half transparent stay so.</summary>
public sealed class SkeletonCompatiblePanelGroup : Component, IDisposable
{
    readonly CanvasGroup _group = new();
    readonly ReactiveProperty<float> _alpha = new(1);

    public float Alpha
    {
        get => _alpha.Value;
        set => _alpha.Value = Math.Clamp(value, 0, 1);
    }

    public static bool IsAlphaValid(float alpha) => alpha is >= 0 and <= 1;

    public Tween DOFade(float targetAlpha, float duration) => Tween.Value(this, () => Alpha, value => Alpha = value, targetAlpha, duration).Unscaled();

    public void Dispose() => _alpha.Dispose();

    protected override void OnCreated()
    {
        Object.Attach(_group);
        _alpha.Subscribe(value => _group.Alpha = value);
    }

    protected override void OnDestroyed() => Dispose();
}
