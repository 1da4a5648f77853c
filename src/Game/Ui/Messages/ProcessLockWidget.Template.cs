namespace Qel.Vo;

partial class ProcessLockWidget
{
    readonly TextDotAnimation _textDotAnimation = new() { _animationText = Heading("").Aligned(Left) };

    // A canvas of its own keeps the lock in front of windows that open or come back meanwhile.
    public ProcessLockWidget() => Build(Layers([
        Shade(),
        Strip([Row(16, [Icon(Art.icon_clock, 52), _textDotAnimation._animationText.Grow()]).Fill(22, 8, 28, 14)]).Size(380, 76),
    ]).With(new OverlayCanvasSortingOrder(SortOrderGroup.UIFront), _textDotAnimation));
}
