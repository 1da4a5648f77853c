namespace Qel.Vo;

partial class SaveMergeWindow
{
    readonly SaveMergeCard _cloudSaveCard = new(Art.cloud, 0xCDEFFB), _curSaveCard = new(Art.icon_screen, 0xD9F0B4);
    readonly Button _closeBack = new() { HeldSize = 1 };
    readonly SceneObject _closeButton;

    public SaveMergeWindow()
    {
        var animation = new PopupAnimation();
        Build(Popup("[win_saves_title]", 864, 560, [Layers([Even(16, [_curSaveCard, _cloudSaveCard]).Fill(0, 20, 0, 0)]).Grow()], animation));
        animation._darkBG.With(_closeBack);
        _closeButton = Object.FindBelow<CloseButton>()!.Object;
    }
}
