namespace Qel.Vo;

public sealed class ChestDrop(int dropId)
{
    public int DropID = dropId;
    public int WinsCount;
}
