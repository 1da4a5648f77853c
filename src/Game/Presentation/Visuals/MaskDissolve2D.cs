namespace Qel.Utils;

/// <summary>Dissolves a picture along a grey mask. Light areas of the mask disappear first.</summary>
public sealed class MaskDissolve2D(Figure sr, Sprite mask, Vector2 remap) : Component
{
    readonly Figure _sr = sr;
    internal float _fill = 1;
    bool _hasMask;

    /// <summary>1 shows the whole picture, 0 nothing. Has no effect before the first frame.</summary>
    public void SetFillAmount(float amount)
    {
        if (_hasMask) _sr.Own.Reveal = float.Lerp(remap.X, remap.Y, Math.Clamp(amount, 0, 1));
    }

    public void UpdateVal() => SetFillAmount(_fill);

    protected override void OnStarted()
    {
        (_sr.Own.Mask, _hasMask) = (mask, true);
        UpdateVal();
    }
}
