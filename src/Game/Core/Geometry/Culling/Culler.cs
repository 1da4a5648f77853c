namespace Nuvi.Sketch;

/// <summary>Divides the plane into equal groups, so that visibility is tested per group instead of per object.</summary>
public sealed class Culler(ICullingHandler handler, float groupWidth, float groupHeight) : ICuller
{
    readonly Dictionary<ICullable, CullingItem> _items = new(ReferenceEqualityComparer.Instance);
    readonly OrderedDictionary<int, CullingGroup> _groups = [];

    public IReadOnlyList<CullingGroup> Groups => [.. _groups.Values];

    public void Register(ICullable cullable)
    {
        if (!_items.TryGetValue(cullable, out var item)) _items.Add(cullable, item = new(cullable));
        var place = cullable.Rectangle;
        var (left, right) = (CullingGroup.GetIndexX(place.Min.X, groupWidth), CullingGroup.GetIndexX(place.Max.X, groupWidth));
        var (bottom, top) = (CullingGroup.GetIndexY(place.Min.Y, groupHeight), CullingGroup.GetIndexY(place.Max.Y, groupHeight));
        for (var x = left; x <= right; x++)
            for (var y = bottom; y <= top; y++) GetGroupByIndex(x, y).Add(item);
    }

    public void Deregister(ICullable cullable)
    {
        if (_items.Remove(cullable, out var item)) item.Deregister();
        else cullable.OnCullingEnable();
    }

    // Loops by index, because an object that is switched on may register others.
    public void Update()
    {
        for (var i = 0; i < _groups.Count; i++) _groups.GetAt(i).Value.Update();
    }

    CullingGroup GetGroupByIndex(int x, int y)
    {
        var code = CullingGroup.CodeByIndex(x, y);
        if (!_groups.TryGetValue(code, out var group))
        {
            var corner = new Vector2(x * groupWidth, y * groupHeight);
            _groups.Add(code, group = new(x, y, new(corner, corner + new Vector2(groupWidth, groupHeight)), handler));
        }
        return group;
    }
}
