namespace Qel.Vo;

/// <summary>Where things stand that code makes without a place of their own.</summary>
static class OpenScene
{
    /// <summary>Puts it at the root. While everything closes there is none, and it stays asleep.</summary>
    internal static T Place<T>(T part) where T : IPart
    {
        Scene.AllOpen.FirstOrDefault(scene => !scene.IsClosing)?.Root.Add(part.Object);
        return part;
    }
}
