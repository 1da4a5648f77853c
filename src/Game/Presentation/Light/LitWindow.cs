namespace Qel.Vo;

/// <summary>Lets light fall through a named part of a thing's picture when it is dark.</summary>
public sealed class LitWindow(string _part) : ActorComponent
{
    Figure? _light;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        if (actor.ActorVisual is not SpriteRendererActorVisual { SpriteRenderer: { } house } visual) return;
        if (_light == null)
        {
            _light = new() { Part = _part, Material = Daylight.Windows };
            var order = new RenderOrderOverrider { _renderer = _light, _orderOffset = 1 };
            house.Object.Add(_light.With(order));
            visual.AddSpriteRenderToArray(_light);
            actor.Object.Find<ObjectRendersOrderOverrider>()?.AddRenderOrderOverrider(order);
        }
        _light.Sprite = ActorsStorage.Instance.GetStorageData(actor.Data!.CurType)?.GetFieldSprite() ?? default;
    }
}
