namespace Qel.Vo;

public static partial class AdController
{
    public static void TryInit() { }

    public static void TryChangeCacheVideoState() { }
}
