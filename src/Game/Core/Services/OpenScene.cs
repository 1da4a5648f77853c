namespace Qel.Vo;

/// <summary>Places parts that code creates without a parent.</summary>
static class OpenScene
{
    /// <summary>Adds the part to the root of an open scene. When all scenes are closing, the part stays unplaced and inactive.</summary>
    internal static T Place<T>(T part) where T : IPart
    {
        Scene.AllOpen.FirstOrDefault(scene => !scene.IsClosing)?.Root.Add(part.Object);
        return part;
    }
}
