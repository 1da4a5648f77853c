namespace Qel.Utils;

/// <summary>Shows a whole panel in grey while it cannot be used.</summary>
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
