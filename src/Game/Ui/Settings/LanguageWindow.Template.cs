namespace Qel.Vo;

partial class LanguageWindow
{
    readonly SceneObject _layout = Grid(3, 12, []);
    readonly UIListPool<LanguageButton> _poolButton;

    public LanguageWindow()
    {
        _poolButton = new(() => new LanguageButton(), _layout);
        Build(Popup("[win_language_title]", 760, 434, [_layout]));
    }
}
