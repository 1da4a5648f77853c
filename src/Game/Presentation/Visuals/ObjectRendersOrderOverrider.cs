namespace Qel.Vo;

/// <summary>Sorts all parts of an object by its row of the field.</summary>
public class ObjectRendersOrderOverrider : Component
{
    const int START_RENDER_ORDER = 0, LINE_ORDER_BUFFER = 10;

    public List<RenderOrderOverriderBase> Renderers { get; private set; } = [];

    /// <summary>The order for a cell. Rows nearer to the viewer cover those behind.</summary>
    public static int GetRenderOrderByTilePosition(Cell cell) => START_RENDER_ORDER - LINE_ORDER_BUFFER * cell.Y;

    /// <summary>The order for a place in the world, for objects that stand on no cell.</summary>
    internal static int GetRenderOrderAt(Vector3 place) => GetRenderOrderByTilePosition(new(0, (int)MathF.Round(GridInfo.Isometric.ToGrid(new(place.X, place.Y)).Y)));

    public virtual void FindRenderersInChildren() => Renderers = Object.All<RenderOrderOverriderBase>();

    public void AddRenderOrderOverrider(RenderOrderOverriderBase overrider) => Renderers.Add(overrider);

    public virtual void SetRenderOrder(int order)
    {
        foreach (var renderer in Renderers) if (renderer.IsAlive()) renderer.SetRenderOrder(order, true);
    }

    protected override void OnCreated() => FindRenderersInChildren();
}
