namespace Qel.Vo;

/// <summary>Puts frames round what is selected.</summary>
public sealed partial class ActorSelectionController : Component
{
    public void RemoveActorSelection(Actor actor) { }
}
