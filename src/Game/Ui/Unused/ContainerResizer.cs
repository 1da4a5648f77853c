namespace Qel.Vo.UI;

/// <summary>Has a container arranged at once, before somebody reads a place in it.</summary>
public sealed class ContainerResizer : Component
{
    public void Resize() => Layout.Rebuild(Object);
}
