namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum ArrowCompassType
    {
        undefined,
        atlantis_wave,
    }
}
