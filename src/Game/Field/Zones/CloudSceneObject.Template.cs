namespace Qel.Vo;

partial class CloudSceneObject
{
    internal CloudSceneObject(CloudLook look)
    {
        _look = look;
        _root = new SceneObject(null, [_cloud = new Figure { Sprite = look.Cloud, Layer = SortingLayers.Clouds }]);
        Build(_root.With(CloudsToMistAnimation = new(), CloudAnimationUnlocking = new() { _root = _root }));
    }

    Figure MakeMist() => new() { Sprite = _look.Mist, Layer = SortingLayers.Clouds };

    static SceneObject Burst() => new Particles { Effect = ArtEffects.CloudOpen(), Layer = SortingLayers.Clouds };

    static SceneObject Glow() => Sparkles(1, 60);
}
