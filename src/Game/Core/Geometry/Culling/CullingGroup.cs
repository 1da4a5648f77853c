namespace Nuvi.Sketch;

/// <summary>One rectangle of the plane and the objects that touch it.</summary>
public sealed class CullingGroup(int indexX, int indexY, Box rectangle, ICullingHandler handler)
{
    public enum CullingState { Undefined, Visible, Hidden }

    const int FULLNESS = 100000;

    readonly List<CullingItem> _items = [];

    public int IndexX { get; } = indexX;
    public int IndexY { get; } = indexY;
    public Box Rectangle { get; } = rectangle;
    public CullingState State { get; private set; }
    public IReadOnlyList<CullingItem> Items => _items;

    public static int GetIndexX(float positionX, float groupWidth) => (int)MathF.Floor(positionX / groupWidth);

    public static int GetIndexY(float positionY, float groupHeight) => (int)MathF.Floor(positionY / groupHeight);

    public static int CodeByIndex(int indexX, int indexY) => indexY + indexX * FULLNESS;

    /// <summary>Objects added before the first visibility test count as visible.</summary>
    internal void Add(CullingItem item)
    {
        if (!item.AddOwner(this)) return;
        _items.Add(item);
        Tell(item);
    }

    internal void Remove(CullingItem item) => _items.Remove(item);

    internal void Update()
    {
        var state = handler.IsVisible(Rectangle) ? CullingState.Visible : CullingState.Hidden;
        if (state == State) return;
        State = state;
        for (var i = 0; i < _items.Count; i++) Tell(_items[i]);
    }

    void Tell(CullingItem item)
    {
        if (State == CullingState.Hidden) item.DecreaseCounter(this);
        else item.IncreaseCounter(this);
    }
}
