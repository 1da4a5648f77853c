namespace Qel.Vo;

[Serializable]
public sealed class WeatherHillItemData(Cell pos, ActorStaticType objectType) : CollectableItemData(pos, objectType), IActorTime, IActorChargeTime, IActorCharges
{
    int _time = -1;
    float _chargeTime;
    int _chargesCount = -1;

    public long Time { get => _time; set => _time = (int)value; }
    public float ChargeTime { get => _chargeTime; set => _chargeTime = value; }
    public int ChargesCount { get => _chargesCount; set => _chargesCount = value; }
}
