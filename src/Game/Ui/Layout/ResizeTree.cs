namespace Qel.Vo;

public static class ResizeTree
{
    /// <summary>Fits all nodes of a panel to their content, from the inside out.</summary>
    public static void ForceRebuildCachedTree(SceneObject root)
    {
        var nodes = root.All<ResizeNode>();
        var inner = nodes.Select(node => node.ParentNode).ToHashSet();
        foreach (var leaf in nodes.Where(node => !inner.Contains(node)).Reverse()) leaf.Rebuild(hierarchy: true);
    }
}
