namespace Qel.Vo;

public sealed partial class ShopWindowAdCard : Component
{
    public static ActorStaticType GetAdDropObject() => default;
}
