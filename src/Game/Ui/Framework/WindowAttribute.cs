namespace Qel.Vo.UI;

[AttributeUsage(AttributeTargets.Class)]
public sealed class WindowAttribute(string templatePath, WindowType windowType, int priority) : Attribute
{
    public string TemplatePath { get; } = templatePath;
    public WindowType WindowType { get; } = windowType;
    public int Priority { get; } = priority;
}
