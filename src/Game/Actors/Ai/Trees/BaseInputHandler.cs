namespace Qel.Vo.AI;

/// <summary>What the player's hand does to a bird.</summary>
public sealed partial class BaseInputHandler
{
    public void OnEndDrag(OnEndDragActor e) { }
}
