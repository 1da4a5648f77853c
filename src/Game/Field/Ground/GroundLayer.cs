namespace Qel.Vo;

public sealed partial class GroundLayer : PlaygroundLayer
{
    public bool IsConfigurated { get; private set; }

    public static bool TryFindTilePosForActor(ActorStaticType staticObjectType, HashSet<Cell> possibleTiles, out Cell availablePos)
    {
        availablePos = default;
        return default;
    }
}
