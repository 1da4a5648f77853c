namespace Qel.Vo;

/// <summary>Holds the scene objects below which the parts of a level are placed.</summary>
public sealed class LevelController : Component
{
    internal Dictionary<GlobalEnums.TileLevel, SceneObject> _decorationsTransform = [];

    public SceneObject LevelTransform { get; internal set; } = null!;
    public SceneObject ActorsTransform { get; internal set; } = null!;
    public SceneObject BorderTransform { get; internal set; } = null!;
    public SceneObject GroundTransform { get; internal set; } = null!;

    public SceneObject? GetDecorationTransform(GlobalEnums.TileLevel tileLevel) => _decorationsTransform.GetValueOrDefault(tileLevel);
}
