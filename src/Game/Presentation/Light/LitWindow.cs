namespace Qel.Vo;

/// <summary>Lights the windows of a house when it is dark.</summary>
public sealed class LitWindow : ActorComponent
{
    // Shows only the panes and hides the frames of the windows.
    const string Part = "lit", Panes = ".line,.lt{display:none}.md{stroke:none}";

    const float HaloReach = 50, LargestHalo = 1.15f;

    Figure? _light;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        if (actor.ActorVisual is not SpriteRendererActorVisual { SpriteRenderer: { } house }) return;
        // A house is sorted as one group, so the light can lie directly on its picture.
        _light?.Object.Destroy();
        _light = Light(house, ActorsStorage.Instance.GetStorageData(actor.Data!.CurType)?.GetFieldSprite() ?? default);
    }

    /// <summary>Adds light to the windows and lamps of a picture, with a halo around them.</summary>
    internal static Figure Light(Figure house, Sprite picture)
    {
        var light = new Figure { Part = Part, Sprite = picture.In(Panes), Layer = house.Layer, Order = house.Order, Material = Daylight.Windows };
        house.Object.Add(light);
        var panes = light.Extent;
        var halo = new Figure { Sprite = Art.fx_halo, Layer = house.Layer, Order = house.Order + 1 };
        light.Object.Add(halo.Put(panes.Centre.X, -panes.Centre.Y, MathF.Min(MathF.Max(panes.Size.X, panes.Size.Y) / HaloReach, LargestHalo)).With(new DaytimeEffect()));
        return light;
    }
}
