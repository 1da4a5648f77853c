using System.Reflection;
using Engine;

namespace Gallery;

/// <summary>A page that shows a capability of the engine or a window of the game. Classes in the folder Pages are found by reflection.</summary>
abstract class Page
{
    /// <summary>Creates the page, which can have its own camera and canvases.</summary>
    public abstract SceneObject Open();

    /// <summary>All pages, sorted by name.</summary>
    public static IReadOnlyList<Page> All { get; } =
    [
        .. from type in Assembly.GetExecutingAssembly().GetTypes()
           where type.IsSubclassOf(typeof(Page)) && !type.IsAbstract
           orderby type.Name
           select (Page)Activator.CreateInstance(type)!,
    ];

    public string Name => GetType().Name;
}
