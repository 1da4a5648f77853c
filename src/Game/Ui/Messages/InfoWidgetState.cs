namespace Qel.Vo;

/// <summary>What makes good news look different from bad news.</summary>
public sealed class InfoWidgetState(Picture mark) : Component
{
    internal void Activate(InfoWidget.AlertType type) => mark.Sprite = type == InfoWidget.AlertType.Info ? Art.ui_check : Art.ui_close;
}
