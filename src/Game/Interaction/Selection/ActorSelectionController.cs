using System.Diagnostics.CodeAnalysis;

namespace Qel.Vo;

/// <summary>Puts frames round what is selected.</summary>
public sealed partial class ActorSelectionController : Component
{
    /// <summary>Only while something is held, and one frame for each.</summary>
    public bool TryAddNewActorSelection(Actor actorToSelect, [NotNullWhen(true)] out ActorSelectionContainer? selection) => (selection = null) != null;

    public void RemoveActorSelection(Actor actor) { }
}
