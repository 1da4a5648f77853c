using static Qel.Vo.ScreenHelper;

namespace Qel.Utils;

/// <summary>Moves a whole part inwards from the left or the right edge.</summary>
public sealed class SafeAreaSide(AnchoredSide side) : SafeAreaBase(side)
{
    Vector3 _baseLocalPos;

    public override void Init()
    {
        if (IsInited) return;
        _baseLocalPos = Object.Position;
        base.Init();
    }

    public override void UpdateOffsets()
    {
        Init();
        var area = GetSafeAreaOffset() / Screen.Scale;
        Object.Position = new(_baseLocalPos.X + (AnchoredSide == AnchoredSide.Right ? area.RightOffset : area.LeftOffset), _baseLocalPos.Y, 0);
    }
}
