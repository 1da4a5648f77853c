namespace Qel.Vo;

/// <summary>Decorations of one biome. Each visit activates a random part of them.</summary>
public sealed class BiomeRandomObjects : Component
{
    internal int _activeCount = 1;

    public required Biome Biome { get; init; }
    public required IReadOnlyList<SceneObject> _randomObjects { internal get; init; }

    public void ActivateRandom()
    {
        List<SceneObject> left = [.. _randomObjects];
        for (var i = 0; i < _activeCount && left.Count > 0; i++)
        {
            var chosen = Chance.Whole(0, left.Count);
            left[chosen].Active = true;
            left.RemoveAt(chosen);
        }
    }
}
