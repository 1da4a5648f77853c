namespace Qel.Vo.UI;

partial class MainInfoPanelWindow
{
    readonly Text _mainText = Heading("");
    readonly CanvasGroup _group = new();
    readonly SceneObject _panel;

    public MainInfoPanelWindow() => Build(Layers([_panel = Strip([_mainText.Fill(32, 8, 32, 14)]).At(Top, 0, 92)]).With(_group, new FieldCover(_group)));
}
