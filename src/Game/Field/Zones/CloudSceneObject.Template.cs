namespace Qel.Vo;

partial class CloudSceneObject
{
    internal CloudSceneObject(CloudLook look)
    {
        _look = look;
        _cloud = new Figure { Sprite = look.Cloud, Layer = SortingLayers.Clouds, Material = look.Light };
        _root = new SceneObject(null, [_cloud]);
        Build(_root.With(CloudsToMistAnimation = new(), CloudAnimationUnlocking = new() { _root = _root }));
        Settle(CloudStand.Edge, isInstant: true);
    }

    // It lies on the ground, so that it veils nothing that stands before it on open land.
    Figure MakeMist() => new() { Sprite = _look.Mist, Layer = SortingLayers.Flowers, Material = SpriteMeshWrapper.MaterialOf(SpriteMeshWrapper.Daylight) };

    // Hides where the clouds behind end, which lie over all things.
    Figure MakeCrest() => new Figure { Sprite = _look.Cloud, Layer = SortingLayers.Clouds, Order = _cloud.Order, Material = _look.Light }.Put(0, -58, .63f);

    static SceneObject Burst() => new Particles { Effect = ArtEffects.CloudOpen(), Layer = SortingLayers.Sky };

    static SceneObject Glow() => Sparkles(1, 60);
}
