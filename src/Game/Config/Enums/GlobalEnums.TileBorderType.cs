namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum TileBorderType
    {
        Default,
        Type01,
        Type02,
        Type03,
    }
}
