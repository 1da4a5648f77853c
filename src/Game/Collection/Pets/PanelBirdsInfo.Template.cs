namespace Qel.Vo;

partial class PanelBirdsInfo
{
    readonly Slider _stamina = Bar(Art.ui_fill_sun);
    readonly Text _staminaText = Label("3/5", 14), _birdpowerText = Line("1");

    internal PanelBirdsInfo() => Build(new SceneObject(new Stack { Gap = 6 }, [
        _stamina.Size(130, 24).Holding([_staminaText.Fill()]),
        Icon(Art.icon_bird_points, 24),
        _birdpowerText,
    ]).Height(24));
}
