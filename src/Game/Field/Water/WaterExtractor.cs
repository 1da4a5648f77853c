namespace Qel.Vo;

/// <summary>Lets an actor pour water where it stands.</summary>
public sealed class WaterExtractor : Component
{
    Actor? actor;

    [Inject] internal WaterHealController? _waterHealController;

    public void ExtractWater(int waterCount)
    {
        actor ??= Object.Find<Actor>();
        if (actor != null) _waterHealController?.Heal(waterCount, actor.TilePosition);
    }
}
