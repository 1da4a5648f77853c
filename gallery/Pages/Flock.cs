using Engine;
using Qel.Vo;

namespace Gallery.Pages;

/// <summary>Birds in a real level, acting on their own.</summary>
sealed class Flock : PlacePage
{
    static readonly ActorDynamicType[] _kinds =
    [
        ActorDynamicType.chicken2, ActorDynamicType.duck1, ActorDynamicType.Owl_3, ActorDynamicType.chicken4, ActorDynamicType.turkey1, ActorDynamicType.duck3,
    ];

    protected override Task Play(SceneObject guide)
    {
        var (layer, ground) = (FieldHost.Field.ActorsLayer, FieldHost.Field.GroundLayer);
        if (layer.DynamicActors.OfType<ActorAnimal>().Count() > _kinds.Length) return Task.CompletedTask;
        foreach (var (i, kind) in _kinds.Index())
            if (ground.GetFreeAliveTiles() is { Count: > 0 } land) layer.SpawnNewDynamicActor(kind, ground.CellConverter.CellToWorld(land[i * 7 % land.Count].position), false, false);
        return Task.CompletedTask;
    }
}
