namespace Qel.Vo;

partial class ExperienceInformationWindow
{
    readonly Text _titleText = Label("[win_experience_title]", 36);

    public ExperienceInformationWindow()
    {
        var cards = Even(16, [
            Card(Art.icon_merge, 0xD9F0B4, "[win_experience_1]"),
            Card(Art.icon_exp, 0xFFEFB0, "[win_experience_2]"),
            Card(Art.chest_2, 0xE6DBFF, "[win_experience_3]"),
        ]);
        var panel = Panel(_titleText, 800, 410, [cards.Grow()]);
        var dark = Shade();
        Build(Layers([dark, Fitted(8, panel)]).With(new ExperienceInformationWindowAnimation { _background = dark, _animatedItems = [panel], _container = cards, _targetAlpha = dark.Alpha }));
    }

    static SceneObject Card(Sprite picture, uint tint, string text) => Framed(Art.ui_slot, 24, [
        Column(12, [Tint(tint, [Icon(picture, 130).At(Centre)]).Height(168), Line(text).Grow()]).Fill(10, 10, 10, 18),
    ]);
}
