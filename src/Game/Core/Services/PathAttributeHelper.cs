using System.Reflection;

namespace Qel.Vo.Utils;

/// <summary>Loads templates and data assets from the path in their PathAttribute.</summary>
public static class PathAttributeHelper
{
    public static string PathOf(Type type) => PathOn(type, type);

    public static string PathOf(Enum value) => PathOn(value.GetType().GetField(value.ToString()), value);

    public static object? LoadFromResources(Type typeWithPath) => Store.Find<object>(PathOf(typeWithPath));

    public static T? LoadFromResources<T>() where T : class => Store.Find<T>(PathOf(typeof(T)));

    public static T? LoadFromResources<T>(Enum e) where T : class => Store.Find<T>(PathOf(e));

    /// <summary>The returned function makes a new copy with each call.</summary>
    public static Func<T> LoadTemplateFromResources<T>() where T : Component
    {
        var path = PathOf(typeof(T));
        if (!Store.Has<T>(path)) throw new ArgumentException($"No template of {typeof(T).Name} is listed as \"{path}\".");
        return () => Store.New<T>(path)!;
    }

    /// <summary>Adds a new copy to the parent, or to the root of the scene when there is none.</summary>
    public static T InstantiateFromResources<T>(SceneObject? parent = null) where T : Component
    {
        var copy = LoadTemplateFromResources<T>()();
        if (parent == null) return OpenScene.Place(copy);
        parent.Add(copy);
        return copy;
    }

    static string PathOn(MemberInfo? member, object named) =>
        member?.GetCustomAttribute<PathAttribute>()?.Path ?? throw new ArgumentException($"{named} has no PathAttribute.");
}
