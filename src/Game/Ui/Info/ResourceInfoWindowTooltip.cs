namespace Qel.Vo;

/// <summary>One line of the explanation. Hidden when it has no text.</summary>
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
