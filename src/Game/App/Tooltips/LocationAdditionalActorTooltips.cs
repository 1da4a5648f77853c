namespace Qel.Vo;

/// <summary>Points at things that the player sees for the first time.</summary>
public sealed partial class LocationAdditionalActorTooltips(FieldHudContainer fieldHudContainer, IPlaygroundLayersContainer core) : IDisposable
{
    public FieldHudContainer FieldHudContainer { get; } = fieldHudContainer;
    public IPlaygroundLayersContainer Core { get; } = core;

    public void Dispose() { }
}
