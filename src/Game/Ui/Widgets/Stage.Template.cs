namespace Qel.Vo.UI;

partial class Stage
{
    const int Rays = 12;
    const float Reach = 2600;

    readonly Shape _rays = Piece(new Shape { Points = [.. Enumerable.Range(0, Rays).SelectMany(Ray)], Colour = 0x2C8DCE, Alpha = .42f }).Size(Reach, Reach);
    readonly SceneObject[] _bunting = [Bunting().At(TopLeft, -40, -12), Layers([Bunting().At(Top).Mirrored()]).Size(412, 118).At(TopRight, -40, -12)];
    readonly CanvasGroup _group = new();
    readonly Picture? _leftBird, _rightBird;
    readonly SceneObject _left, _right;

    /// <summary>The width of the panel between the birds. When the screen is too narrow for both, the birds are hidden.</summary>
    internal float PanelWidth { get; init; }

    /// <summary>Adds a bird on an islet at each side, if given. The birds are in the corners, or at the distance fromMiddle from the centre.</summary>
    internal Stage(Sprite? left = null, Sprite? right = null, float fromMiddle = 0)
    {
        (_leftBird, _rightBird) = (Large(left), Large(right));
        (_left, _right) = (OnIslet(_leftBird, isMirrored: false), OnIslet(_rightBird, isMirrored: true));
        if (fromMiddle > 0) (_left, _right) = (_left.At(Bottom, -fromMiddle, 46), _right.At(Bottom, fromMiddle, 46));
        else (_left, _right) = (_left.At(BottomLeft, 8, 46), _right.At(BottomRight, 8, 46));
        Build(Layers([
            Piece(new Picture { Sprite = Art.plain, Slice = 1, Colour = 0x1B4B82, IsOpaque = true }).Cover(),
            _rays.At(Centre),
            Piece(new Picture { Sprite = Art.ui_stage_light }).Size(660, 660),
            .. _bunting, _left, _right,
        ]).With(_group));
    }

    // Each ray is as wide as the gap to the next one.
    static IEnumerable<Vector2> Ray(int number) => [default, Edge(number), Edge(number + .5f)];

    static Vector2 Edge(float number)
    {
        var (sin, cos) = MathF.SinCos(number / Rays * MathF.Tau);
        return new Vector2(sin, cos) * Reach / 2;
    }

    static Picture Bunting() => Piece(new Picture { Sprite = Art.ui_bunting }).Size(412, 118);

    static Picture? Large(Sprite? bird) => bird is { } seen ? Icon(seen, 190).At(Bottom, 0, 40) : null;

    static SceneObject OnIslet(Picture? bird, bool isMirrored) => bird == null ? Layers([])
        : Layers([Piece(new Picture { Sprite = Art.ui_islet }).Size(188, 74).At(Bottom), isMirrored ? bird.Mirrored() : bird]).Size(188, 230);
}
