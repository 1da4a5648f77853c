namespace Qel.Vo;

partial class ReportSendingPanel
{
    readonly Text _label = Line("");
    readonly ButtonWidget _closeButton = Touch([Picture(Art.ui_close).Fill()]);

    internal ReportSendingPanel() => Build(Box([_label.Fill(28, 8, 64, 8), _closeButton.At(Right, 10).Size(44, 44)]).At(Top, 0, 24).Size(560, 64).Hidden());
}
