namespace Qel.Utils;

public static class Extensions
{
    /// <summary>Shows or hides the component's object.</summary>
    public static T SetActive<T>(this T component, bool isActive) where T : Component
    {
        if (!component.IsAlive()) throw new ArgumentNullException(nameof(component), $"Reference of component '{typeof(T).Name}' is null.");
        component.Object.Active = isActive;
        return component;
    }

    /// <summary>Destroys all children. They are also hidden, because destroyed objects take up room in the layout until the frame ends.</summary>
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
