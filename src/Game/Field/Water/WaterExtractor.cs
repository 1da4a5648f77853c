namespace Qel.Vo;

/// <summary>Pours water at the place of its actor.</summary>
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
