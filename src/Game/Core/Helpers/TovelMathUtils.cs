namespace Qel.Vo;

public static class TovelMathUtils
{
    /// <summary>A random point within the distance at which bubbles may appear in the camp, as set in the general table.</summary>
    public static Vector3 GetRandomPointOnCircle(Vector3 circleCenter) =>
        MathUtil.GetRandomPointOnCircle(circleCenter, GeneralConfigStorage.Instance.GetGeneralParam("bubble_camp_spawn_radius")?.FloatValue ?? 0);
}
