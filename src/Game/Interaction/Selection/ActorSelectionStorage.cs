namespace Qel.Vo;

/// <summary>How frames look for each reason.</summary>
public static class ActorSelectionStorage
{
    static readonly Colour _sun = 0xFFD447, _berry = 0xF0506E;

    /// <summary>What is held, and what will merge with it.</summary>
    public static SelectionVisualState ActiveVisualState { get; } = new();

    /// <summary>What it could be merged with.</summary>
    public static SelectionVisualState ActiveAdditionalVisualState { get; } = new() { IsDashBorder = true };

    /// <summary>It cannot be let go here.</summary>
    public static SelectionVisualState LockedVisualState { get; } = new() { FillColor = _berry, BordersColor = _berry };

    /// <summary>What a held bird can work on.</summary>
    public static SelectionVisualState PossibeCollectVisualState { get; } = new() { FillColor = _sun, BordersColor = _sun };

    /// <summary>The last of its chain.</summary>
    public static SelectionVisualState TopObjectState { get; } = new() { FillColor = _sun, BordersColor = _sun };
}
