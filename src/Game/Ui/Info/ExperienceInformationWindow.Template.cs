namespace Qel.Vo;

partial class ExperienceInformationWindow
{
    readonly Text _titleText = Label("[win_experience_title]", 36);

    public ExperienceInformationWindow()
    {
        var cards = Even(16, [
            Explained(Icon(Art.icon_merge, 130), 0xD9F0B4, "[win_experience_1]"),
            Explained(Icon(Art.icon_exp, 130), 0xFFEFB0, "[win_experience_2]"),
            Explained(Icon(Art.chest_2, 130), 0xE6DBFF, "[win_experience_3]"),
        ]);
        var panel = Panel(_titleText, 800, 410, [cards.Grow()]);
        var dark = Shade();
        Build(Layers([dark, Fitted(8, panel)]).With(new ExperienceInformationWindowAnimation { _background = dark, _animatedItems = [panel], _container = cards, _targetAlpha = dark.Alpha }));
    }
}
