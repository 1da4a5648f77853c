namespace Qel.Vo;

/// <summary>Lets light fall through a house's windows when it is dark.</summary>
public sealed class LitWindow : ActorComponent
{
    // The frame of a window stays as it is.
    const string Part = "lit", Panes = ".line,.lt{display:none}.md{stroke:none}";

    const float HaloReach = 50, LargestHalo = 1.15f;

    Figure? _light;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        if (actor.ActorVisual is not SpriteRendererActorVisual { SpriteRenderer: { } house }) return;
        // Houses are sorted as one, so that it lies right on their picture.
        _light?.Object.Destroy();
        _light = Light(house, ActorsStorage.Instance.GetStorageData(actor.Data!.CurType)?.GetFieldSprite() ?? default);
    }

    /// <summary>Lights the windows and lamps of a picture, and the air round them.</summary>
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
