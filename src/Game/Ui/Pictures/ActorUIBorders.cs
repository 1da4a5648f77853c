namespace Qel.Vo;

/// <summary>Fits the picture of a thing into the available space.</summary>
sealed class ActorUIBorders : Layout
{
    MathUtil.ScaleMode _scaleMode = MathUtil.ScaleMode.InscribeBySide;

    internal MathUtil.ScaleMode ScaleMode { get => _scaleMode; set => Set(ref _scaleMode, value); }

    protected override Vector2 Natural(float width) => default;

    protected override void Arrange(Box area)
    {
        foreach (var picture in Parts)
        {
            var size = picture.Rect.Measure();
            picture.Scale = new(MathUtil.RescaleRectByBorders(area.Size, size, _scaleMode));
            Place(picture, new(area.Centre - size / 2, area.Centre + size / 2));
        }
    }
}
