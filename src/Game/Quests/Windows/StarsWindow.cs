namespace Qel.Vo;

[Window("Prefabs/UI/Windows/StarsWindow", WindowType.Popup, 0)]
public sealed class StarsWindow : Window
{
    public StarsWindow() => Build(Question(Label("[object_name_id_30]", 36), Icon(Art.icon_star), 0xFFEFB0,
        [Note("[stars_window_text]").Aligned(Left)], LeafButton("[win_prize_info_button]").With(new CloseButton())));
}
