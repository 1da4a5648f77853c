namespace Qel.Vo;

public interface IActorTime
{
    long Time { get; set; }
}
