namespace Qel.Vo;

/// <summary>Places a shine on its object in the same way as on a template. A tool for winter scenery that is placed by hand.</summary>
public sealed class WinterShineCopy : Component
{
    public required SceneObject _shine { internal get; init; }
    public required SceneObject _template { internal get; init; }

    public void Copy() => (_shine.Position, _shine.Angles, _shine.Scale) = (_template.Position, _template.Angles, _template.Scale);
}
