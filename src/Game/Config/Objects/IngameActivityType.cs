namespace Qel.Vo;

public enum IngameActivityType
{
    None,
    Madagascar,
    Atlantis,
    Lapland,
    Desert,
}
