namespace Qel.Vo;

/// <summary>The looks of selection frames.</summary>
public static class ActorSelectionStorage
{
    static readonly Colour _sun = 0xFFD447, _berry = 0xF0506E;

    /// <summary>Marks the held actor, and the actors that will merge with it.</summary>
    public static SelectionVisualState ActiveVisualState { get; } = new();

    /// <summary>Marks actors with which the held one could be merged elsewhere.</summary>
    public static SelectionVisualState ActiveAdditionalVisualState { get; } = new() { IsDashBorder = true };

    /// <summary>Marks a held actor that cannot be let go here.</summary>
    public static SelectionVisualState LockedVisualState { get; } = new() { FillColor = _berry, BordersColor = _berry };

    /// <summary>Marks work that a held bird can do.</summary>
    public static SelectionVisualState PossibeCollectVisualState { get; } = new() { FillColor = _sun, BordersColor = _sun };

    /// <summary>Marks things that are the last of their merge chain.</summary>
    public static SelectionVisualState TopObjectState { get; } = new() { FillColor = _sun, BordersColor = _sun };
}
