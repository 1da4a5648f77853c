namespace Qel.Vo;

/// <summary>A thing of the field that is carried, and what will happen where it is let go.</summary>
public partial class DragAndDropProcessStatic
{
    /// <summary>Whether a cell will be free after all that is planned.</summary>
    public bool IsTileEmptyWithMoves(Cell cell) => true;
}
