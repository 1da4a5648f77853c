namespace Qel.Vo.UI;

/// <summary>The template, type and priority of a window.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class WindowAttribute(string templatePath, WindowType windowType, int priority) : Attribute
{
    public string TemplatePath { get; } = templatePath;
    public WindowType WindowType { get; } = windowType;
    public int Priority { get; } = priority;
}
