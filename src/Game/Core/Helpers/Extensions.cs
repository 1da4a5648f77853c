namespace Qel.Utils;

public static class Extensions
{
    /// <summary>Shows or hides the object that carries a component.</summary>
    public static T SetActive<T>(this T component, bool isActive) where T : Component
    {
        if (!component.IsAlive()) throw new ArgumentNullException(nameof(component), $"Reference of component '{typeof(T).Name}' is null.");
        component.Object.Active = isActive;
        return component;
    }

    /// <summary>Destroys all that stands below, the last first. Until the frame ends it would still take up room, so it goes out of sight at once.</summary>
    public static void ClearHierarchy(this IPart node)
    {
        var children = node.Object.Children;
        for (var i = children.Length - 1; i >= 0; i--)
        {
            children[i].Active = false;
            children[i].Destroy();
        }
    }
}
