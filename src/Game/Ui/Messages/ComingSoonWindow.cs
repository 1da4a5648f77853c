namespace Qel.Vo;

/// <summary>Tells the player that there is nothing new to play yet.</summary>
[Window("Ui/ComingSoonWindow", WindowType.Window, 0)]
public sealed class ComingSoonWindow : Window
{
    readonly Text _description = Line("").Aligned(Left);

    public ComingSoonWindow() => Build(Question(Label("[win_soon_title]", 36), Picture(Art.wren), 0xD9F0B4, [_description], LeafButton("[win_soon_button]").With(new CloseButton())));

    public override void UpdateWindow() => _description.Content = Arguments is ComingSoonWindowArgs told ? Localization.Translate(told.DescriptionKey) : "";
}
