namespace Qel.Utils;

/// <summary>Takes the colours from a whole panel that cannot be used.</summary>
public sealed class GrayscaleGroup : Component
{
    List<IGrayscaleGroupChangeable>? _groupItems;

    public IReadOnlyList<IGrayscaleGroupChangeable> GroupItems => _groupItems ??= [.. Object.All<Drawn>().Select(Item)];

    public void SetMaterialOverrideActive(bool isActive)
    {
        foreach (var item in GroupItems) item.SetMaterialOverrideActive(isActive);
    }

    static IGrayscaleGroupChangeable Item(Drawn part) => part is Text text ? new GrayscaleGroupItemText(text) : new GrayscaleGroupItemImage(part);
}
