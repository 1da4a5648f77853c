namespace Qel.Vo;

/// <summary>For whoever dresses a winter place by hand: a shine lies on its piece as it lies on the one that was made first.</summary>
public sealed class WinterShineCopy : Component
{
    public required SceneObject _shine { internal get; init; }
    public required SceneObject _template { internal get; init; }

    public void Copy() => (_shine.Position, _shine.Angles, _shine.Scale) = (_template.Position, _template.Angles, _template.Scale);
}
