using System.Reflection;

namespace Qel.Vo.UI;

public static class UIExtension
{
    public static WindowAttribute? GetWindowAttribute(Type window) => window.GetCustomAttribute<WindowAttribute>();

    public static WindowAttribute? GetWindowAttribute(this Window window) => GetWindowAttribute(window.GetType());
}
