namespace Qel.Utils;

/// <summary>Lets a picture be eaten away along a grey mask: what is light there goes first.</summary>
public sealed class MaskDissolve2D(Figure sr, Sprite mask, Vector2 remap) : Component
{
    readonly Figure _sr = sr;
    internal float _fill = 1;
    bool _hasMask;

    /// <summary>1 shows all of it, 0 nothing. Nothing happens before its first frame.</summary>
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
