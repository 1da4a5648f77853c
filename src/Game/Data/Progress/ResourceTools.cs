using static Qel.Vo.ActorStaticType;

namespace Qel.Vo.Common.Data;

public static class ResourceTools
{
    /// <summary>The resource that the player gets by collecting an object of this type.</summary>
    public static ResourceType ConvertObjectTypeToResourceType(Enum? actorType) => actorType switch
    {
        ActorStaticType thing => OfThing(thing),
        ActorDynamicType bird when (int)bird is (>= 1 and <= 3) or (>= 6 and <= 18) => ResourceType.Birdpoints,
        _ => ResourceType.None,
    };

    // Coins and bricks of trips have the numbers of the camp's, plus 10000 or 20000.
    static ResourceType OfThing(ActorStaticType thing) => ((ActorStaticType)((int)thing % 10000), (int)thing / 10000) switch
    {
        (Coin_bronze or Coin_silver or Coin_gold or Coin_4 or Coin_5 or Coin_6 or Coin_7 or Coin_8 or Coin_9 or Coin_10, var place)
            => place switch { 0 => ResourceType.Coin, 1 => ResourceType.MadagascarCoin, _ => ResourceType.AtlantisCoin },
        (Bricks_1 or Bricks_2 or Bricks_3 or Bricks_4 or Bricks_5 or Bricks_6 or Bricks_7 or Bricks_8 or Bricks_9, var place)
            => place switch { 0 => ResourceType.Stone, 1 => ResourceType.MadagascarStone, _ => ResourceType.AtlantisStone },
        (Crystals_1 or Crystals_2 or Crystals_3, 0) => ResourceType.Crystal,
        (ActorStaticType.Energy, 0) => ResourceType.Energy,
        _ => ResourceType.None,
    };
}
