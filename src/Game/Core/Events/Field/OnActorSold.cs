namespace Qel.Vo.Events;

public sealed class OnActorSold(Actor actor, int price) : EventBase
{
    public Actor Actor { get; } = actor;
    public int Price { get; } = price;
}
