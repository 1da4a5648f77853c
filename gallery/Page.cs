using System.Reflection;
using Engine;

namespace Gallery;

/// <summary>Something to look at: one capability of the engine, or one window of the game. Each class in Pages is found by itself.</summary>
abstract class Page
{
    /// <summary>What stands on the page. Its own camera and canvases are welcome.</summary>
    public abstract SceneObject Open();

    /// <summary>All of them by name.</summary>
    public static IReadOnlyList<Page> All { get; } =
    [
        .. from type in Assembly.GetExecutingAssembly().GetTypes()
           where type.IsSubclassOf(typeof(Page)) && !type.IsAbstract
           orderby type.Name
           select (Page)Activator.CreateInstance(type)!,
    ];

    public string Name => GetType().Name;
}
