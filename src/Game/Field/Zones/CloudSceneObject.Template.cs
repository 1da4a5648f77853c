namespace Qel.Vo;

partial class CloudSceneObject
{
    internal CloudSceneObject(CloudLook look)
    {
        _look = look;
        _cloud = new Figure { Sprite = look.Cloud, Layer = SortingLayers.Clouds, Material = look.Light };
        _cloud.Object.Scale = new(look.Size, look.Size, 1);
        _root = new SceneObject(null, [_cloud]) { Scale = new(look.IsMirrored ? -1 : 1, 1, 1) };
        Build(_root.With(CloudsToMistAnimation = new() { _originCloudPosition = _cloud.Object.Position = look.Place }, CloudAnimationUnlocking = new() { _root = _root }));
    }

    Figure MakeMist() => new() { Sprite = _look.Mist, Layer = SortingLayers.Clouds, Material = _look.Light };

    static SceneObject Burst() => new Particles { Effect = ArtEffects.CloudOpen(), Layer = SortingLayers.Clouds };

    static SceneObject Glow() => Sparkles(1, 60);
}
