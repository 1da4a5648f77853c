namespace Qel.Vo;

/// <summary>Lets light fall through a named part of a house's picture when it is dark.</summary>
public sealed class LitWindow(string _part) : ActorComponent
{
    // The frame of a window stays as it is.
    const string Panes = ".line,.lt{display:none}.md{stroke:none}";

    Figure? _light;

    /// <summary>The lamps of a picture that is not a house's.</summary>
    internal static Figure Of(Figure picture) =>
        new() { Part = "lit", Sprite = picture.Sprite.In(Panes), Layer = picture.Layer, Order = picture.Order, Material = Daylight.Windows };

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        if (actor.ActorVisual is not SpriteRendererActorVisual { SpriteRenderer: { } house }) return;
        // Houses are sorted as one, so that it lies right on their picture.
        if (_light == null) house.Object.Add(_light = new() { Part = _part, Material = Daylight.Windows });
        _light.Sprite = ActorsStorage.Instance.GetStorageData(actor.Data!.CurType)?.GetFieldSprite()?.In(Panes) ?? default;
    }
}
