namespace Qel.Vo.Events;

public sealed class YourPetsWindowCardBuyEvent(YourPetsWindowCard yourPetsWindowCard) : EventBase
{
    public YourPetsWindowCard YourPetsWindowCard { get; } = yourPetsWindowCard;
}
