namespace Qel.Vo;

/// <summary>A sign on land that can be bought.</summary>
public sealed partial class CampMarkForSale : Component
{
    internal int _groupId = -1;

    public int GroupId => _groupId;

    public void Configurate(Action onClick) { }

    public void UpdateMark(bool visible) { }
}
