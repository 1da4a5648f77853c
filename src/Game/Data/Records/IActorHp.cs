namespace Qel.Vo;

public interface IActorHp
{
    int ActorHp { get; set; }
}
