namespace Qel.Vo;

/// <summary>Sets the icon for good or bad news.</summary>
public sealed class InfoWidgetState(Picture mark) : Component
{
    internal void Activate(InfoWidget.AlertType type) => mark.Sprite = type == InfoWidget.AlertType.Info ? Art.ui_check : Art.ui_close;
}
