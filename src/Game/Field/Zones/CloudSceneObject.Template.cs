namespace Qel.Vo;

partial class CloudSceneObject
{
    internal CloudSceneObject(CloudLook look)
    {
        _look = look;
        _cloud = new Figure { Sprite = look.Cloud, Layer = SortingLayers.Clouds, Material = look.Light };
        _cloud.Object.Scale = new(look.Size, look.Size, 1);
        _root = new SceneObject(null, [_cloud]);
        Build(_root.With(CloudsToMistAnimation = new(), CloudAnimationUnlocking = new() { _root = _root }));
        SetWithin(false);
    }

    Figure MakeMist() => new() { Sprite = _look.Mist, Layer = SortingLayers.Clouds, Material = _look.Light };

    static SceneObject Burst() => new Particles { Effect = ArtEffects.CloudOpen(), Layer = SortingLayers.Clouds };

    static SceneObject Glow() => Sparkles(1, 60);
}
