namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum BehaviourParam
    {
        Speed,
        TileOffset,
        Duration,
        Amplitude,
        Weight,
    }
}
