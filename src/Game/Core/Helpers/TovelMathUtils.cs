namespace Qel.Vo;

public static class TovelMathUtils
{
    /// <summary>As far away as the general table lets bubbles appear in the camp.</summary>
    public static Vector3 GetRandomPointOnCircle(Vector3 circleCenter) =>
        MathUtil.GetRandomPointOnCircle(circleCenter, GeneralConfigStorage.Instance.GetGeneralParam("bubble_camp_spawn_radius")?.FloatValue ?? 0);
}
