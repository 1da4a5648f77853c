namespace Qel.Vo;

public enum BonusType
{
    camp_zone_unlock,
    infinite_energy,
    bird_fast_refill,
}
