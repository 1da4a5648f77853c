namespace Qel.Vo.UI;

/// <summary>Updates the layout of a container at once, for code that reads positions in the same frame.</summary>
public sealed class ContainerResizer : Component
{
    public void Resize() => Layout.Rebuild(Object);
}
