using System.Reflection.Metadata;

[assembly: MetadataUpdateHandler(typeof(Engine.HotReload))]

namespace Engine;

/// <summary>The runtime calls UpdateApplication on its own thread.</summary>
static class HotReload
{
    internal static void UpdateApplication(Type[]? classes) => MainThread.Post(() => App.Reload(classes ?? []));
}
