namespace Qel.Vo.UI;

partial class ActorInfoPopupInWindow
{
    const float Width = 400;

    readonly Text _titleText = Heading("Poppy").Aligned(Left), _levelText = Note("Level 4").Aligned(Right), _descriptionText = Note("Birds find water and coins in it.").Aligned(Left);
    readonly SceneObject _bubbleRect, _tailRect;
    readonly CanvasGroup _canvasGroup = new() { Alpha = 0, Interactable = false, BlocksTouches = false };

    /// <summary>Over everything else in its window. It hides when the list of things scrolls.</summary>
    internal ActorInfoPopupInWindow(Scroll? itemScroll = null)
    {
        _itemScroll = itemScroll;
        Build(Layers([
            _bubbleRect = Framed(Art.ui_bubble, 40, [
                Column(6, [Row(12, [_titleText.Grow(), _levelText]), _descriptionText]).Fill(32, 24, 32, 32),
            ]),
            _tailRect = Piece(new Picture { Sprite = Art.ui_bubble_tip }).Size(52, TailHeight),
        ]).At(Centre).Width(Width).With(_canvasGroup));
        Object.Rect.Pivot = new(.5f, 1);
    }
}
