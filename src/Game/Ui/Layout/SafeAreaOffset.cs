using static Qel.Vo.ScreenHelper;

namespace Qel.Utils;

/// <summary>Moves the edges of a stretched part inwards. Without a side, this applies to the left and the right edge.</summary>
public sealed class SafeAreaOffset(AnchoredSide side = AnchoredSide.Undefined) : SafeAreaBase(side)
{
    Vector2 _baseOffsetMin, _baseOffsetMax;

    public override void Init()
    {
        if (IsInited) return;
        (_baseOffsetMin, _baseOffsetMax) = (Object.Rect.OffsetMin, Object.Rect.OffsetMax);
        base.Init();
    }

    public override void UpdateOffsets()
    {
        Init();
        var (area, side) = (GetSafeAreaOffset() / Screen.Scale, AnchoredSide);
        var left = side is AnchoredSide.Left or AnchoredSide.Undefined ? area.LeftOffset : 0;
        var right = side is AnchoredSide.Right or AnchoredSide.Undefined ? area.RightOffset : 0;
        Object.Rect.OffsetMin = _baseOffsetMin + new Vector2(left, side == AnchoredSide.Bottom ? area.BottomOffset : 0);
        Object.Rect.OffsetMax = _baseOffsetMax + new Vector2(right, 0);
    }
}
