namespace Qel.Vo;

partial class HudArrow
{
    const float Height = 92;

    internal HudArrow()
    {
        CanvasGroup = new() { BlocksTouches = false };
        Build(Layers([
            _bobbing = Layers([
                _arrow = Picture(Art.point_arrow).At(Bottom).Size(Width, Width),
                _arrowText = Label("Tap").At(Bottom, 0, 60).Size(260, 30),
            ]),
        ]).At(Centre).Size(260, Height).With(CanvasGroup));
        Object.Rect.Pivot = new(.5f, 0);
    }

    void Turn(bool isPointingUp)
    {
        if (_isPointingUp == isPointingUp) return;
        _isPointingUp = isPointingUp;
        _arrow.At(Bottom, 0, isPointingUp ? Height : 0).Object.Scale = new(1, isPointingUp ? -1 : 1, 1);
        _arrowText.At(Bottom, 0, isPointingUp ? 0 : 60);
    }
}
