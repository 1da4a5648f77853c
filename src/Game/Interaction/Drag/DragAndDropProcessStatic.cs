namespace Qel.Vo;

/// <summary>A thing of the field that is carried, and what will happen where it is let go.</summary>
public partial class DragAndDropProcessStatic : DragAndDropProcess
{
    /// <summary>Whether a cell will be free after all that is planned.</summary>
    public bool IsTileEmptyWithMoves(Cell cell) => true;

    /// <summary>What a drop has made or moved may merge on where it has come to stand.</summary>
    public void AddChainReaction(ActorStatic actor) { }
}
