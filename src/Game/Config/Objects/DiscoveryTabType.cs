namespace Qel.Vo;

public enum DiscoveryTabType
{
    Undefined,
    Chest,
    Resource,
    Landscape,
    Plant,
    Building,
    Bird,
}
