namespace Qel.Vo;

public interface IActorChargeTime
{
    float ChargeTime { get; set; }
}
