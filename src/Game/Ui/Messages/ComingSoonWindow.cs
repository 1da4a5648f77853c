namespace Qel.Vo;

/// <summary>For whoever has played everything there is.</summary>
[Window("Ui/ComingSoonWindow", WindowType.Window, 0)]
public sealed class ComingSoonWindow : Window
{
    readonly Text _description = Line("");

    public ComingSoonWindow() => Build(Popup("[win_soon_title]", 560, 360, [
        Icon(Art.wren, 120),
        _description.Grow(),
        Alone(LeafButton("[win_soon_button]").Size(260, 66).With(new CloseButton())),
    ]));

    public override void UpdateWindow() => _description.Content = Arguments is ComingSoonWindowArgs told ? Localization.Translate(told.DescriptionKey) : "";
}
