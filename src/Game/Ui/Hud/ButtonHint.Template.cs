namespace Qel.Vo;

partial class ButtonHint
{
    readonly Text _message = Line(""), _count = Line("");
    readonly CanvasGroup _canvasGroup = new() { BlocksTouches = false };
    readonly HintSettings _defaultSettings;

    internal ButtonHint()
    {
        _defaultSettings = new(_message.Colour, _message.Material);
        Build(Strip([Row(8, [_message, _count]).Fill(20, 6, 20, 12)]).Size(260, 58).With(_canvasGroup).Object.Hidden());
    }
}
