namespace Qel.Vo;

/// <summary>Shows developers a coloured dot while the game is saving, or cannot save at the moment.</summary>
[Window("Ui/DebugSaveWidget", WindowType.Widget, 0)]
public sealed class DebugSaveWidget : Window, IFrame
{
    readonly Picture _image = Icon(Art.ui_tint, 26);
    readonly Colour _colorNormal = 0x7CC63F, _colorBusy = 0xFFBF2F, _colorSave = 0xF2554C;

    [Inject] internal SaveListenerBase _saveListener = null!;

    public DebugSaveWidget() => Build(Layers([_image.At(TopLeft, 4, 4)]));

    void IFrame.OnFrame() => _image.Colour = _saveListener.IsSaving ? _colorSave : _saveListener.IsReadyToSave ? _colorNormal : _colorBusy;
}
