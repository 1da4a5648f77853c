namespace Qel.Vo.UI;

/// <summary>How a window is made and stacked.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class WindowAttribute(string templatePath, WindowType windowType, int priority) : Attribute
{
    public string TemplatePath { get; } = templatePath;
    public WindowType WindowType { get; } = windowType;
    public int Priority { get; } = priority;
}
