namespace Qel.Vo;

/// <summary>Lets light glint on open water within the camera's view.</summary>
public sealed class SeaGlints : Component
{
    const int Count = 9;
    const float Calm = 3.2f;

    readonly Figure[] _glints;

    [Inject] internal IPlaygroundLayersContainer? _layers;
    [Inject] internal ICellConverter? _cells;

    internal SeaGlints(Material light)
    {
        _glints = [.. Enumerable.Range(0, Count).Select(_ => new Figure { Sprite = Art.sea_glint, Layer = SortingLayers.Healing, Material = light, Alpha = 0 })];
        Build(new SceneObject(null, [.. _glints.Select(glint => glint.Object)]));
    }

    protected override void OnStarted()
    {
        for (var i = 0; i < Count; i++) Run(Shine(_glints[i], Calm * i / Count));
    }

    IEnumerator<Wait> Shine(Figure glint, float after)
    {
        yield return Wait.Seconds(after);
        while (true)
        {
            if (FindWater() is { } place)
            {
                glint.Object.Position = place;
                glint.Object.MoveTo(place + new Vector3(.22f, 0, 0), Calm).Ease(Ease.Linear);
                yield return glint.FadeTo(.9f, Calm / 3);
                yield return glint.FadeTo(0, Calm / 2);
            }
            yield return Wait.Seconds(Calm / 6);
        }
    }

    Vector3? FindWater()
    {
        if (Camera.Main is not { } camera) return null;
        var place = camera.View.Min + camera.View.Size * new Vector2(Random.Shared.NextSingle(), Random.Shared.NextSingle());
        return IsOpen(place) ? new(place, 0) : null;
    }

    // Excludes water beside land, since the coast has its own waves.
    bool IsOpen(Vector2 place)
    {
        if (_layers == null || _cells == null) return true;
        var cell = _cells.WorldToCell(new(place, 0));
        for (var y = -1; y <= 1; y++)
            for (var x = -1; x <= 1; x++) if (_layers.GroundLayer.Contains(cell + new Cell(x, y))) return false;
        return true;
    }
}
