namespace Qel.Vo.Data;

[Serializable]
public sealed class AreaData(int areaId)
{
    public int AreaID = areaId;
    public int GivenItemsCount;
}
