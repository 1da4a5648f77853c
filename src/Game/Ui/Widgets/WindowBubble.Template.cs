namespace Qel.Vo.UI;

partial class WindowBubble
{
    const float Width = 400;

    readonly SceneObject _spring, _bubbleRect, _tailRect;
    readonly CanvasGroup _canvasGroup = new() { Alpha = 0, Interactable = false, BlocksTouches = false };

    /// <summary>Creates a bubble above everything else in its window. It is hidden when itemScroll scrolls.</summary>
    private protected WindowBubble(Scroll? itemScroll, ReadOnlySpan<SceneObject?> lines)
    {
        _itemScroll = itemScroll;
        Build(Layers([
            _spring = Layers([
                _bubbleRect = Framed(Art.ui_bubble, 40, [
                    Column(6, lines).Fill(32, 24, 32, 32),
                ]),
                _tailRect = Piece(new Picture { Sprite = Art.ui_bubble_tip }).Size(52, TailHeight),
            ]),
        ]).At(Centre).Width(Width).With(_canvasGroup));
        Object.Rect.Pivot = new(.5f, 1);
    }
}
