namespace Qel.Vo;

/// <summary>A step of a longer drop.</summary>
public abstract class DropActionSubprocess
{
    public abstract IEnumerator<Wait> Process(DragAndDropProcess dropProcess);
}
