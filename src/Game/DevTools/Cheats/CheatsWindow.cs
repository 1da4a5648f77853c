namespace Qel.Vo;

/// <summary>Where features offer shortcuts to their makers. Nothing is kept: the finished game shows none.</summary>
public sealed class CheatsWindow : Component
{
    public static void AddCheat<T>(Action<T> initer, ActiveScene scene) where T : CheatItemBase { }

    public static void Close() { }

    public static void CleanContext(ActiveScene scene) { }
}
