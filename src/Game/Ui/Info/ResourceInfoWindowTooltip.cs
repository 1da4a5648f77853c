namespace Qel.Vo;

/// <summary>One line about a resource; without words it is not there.</summary>
public sealed class ResourceInfoWindowTooltip : Component
{
    readonly Text _text = Line("").Aligned(Left);

    internal ResourceInfoWindowTooltip() => Build(Row(10, [Icon(Art.fx_leaf, 22), _text.Grow()]));

    public void SetText(string text)
    {
        _text.Content = text;
        Object.Active = text != "";
    }
}
