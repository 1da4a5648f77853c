namespace Qel.Vo;

public sealed partial class YourPetsWindowTabController
{
    public void OnTabPressed(ActorDynamicType type) { }
}
