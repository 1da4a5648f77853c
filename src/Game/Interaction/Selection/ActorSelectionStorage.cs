namespace Qel.Vo;

/// <summary>How frames look for each reason.</summary>
public sealed partial class ActorSelectionStorage
{
    /// <summary>What will merge.</summary>
    public static SelectionVisualState ActiveVisualState { get; } = new();

    /// <summary>What a held bird can work on.</summary>
    public static SelectionVisualState PossibeCollectVisualState { get; } = new();
}
