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

    // The mist lies on the ground, so that it does not cover things on the open land in front of it.
    Figure MakeMist() => new() { Sprite = _look.Mist, Layer = SortingLayers.Flowers, Material = SpriteMeshWrapper.MaterialOf(SpriteMeshWrapper.Daylight) };

    // The crest hides the lower ends of the clouds behind, which are drawn over all things.
    Figure MakeCrest() => new Figure { Sprite = _look.Cloud, Layer = SortingLayers.Clouds, Order = _cloud.Order, Material = _look.Light }.Put(0, -58, .63f);

    static SceneObject Burst() => new Particles { Effect = ArtEffects.CloudOpen(), Layer = SortingLayers.Sky };

    static SceneObject Glow() => Sparkles(1, 60);
}
