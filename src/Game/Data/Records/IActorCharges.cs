namespace Qel.Vo;

public interface IActorCharges
{
    int ChargesCount { get; set; }
}
