namespace Qel.Vo;

public abstract class DropAction
{
    public virtual bool IsContainActor(Actor actor) => default;
}
