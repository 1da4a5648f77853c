namespace Qel.Vo;

partial class SceneChangingWindow
{
    readonly SupportButton _supportButton = new();
    readonly Slider _progressSlider = Bar(Art.ui_fill_sun);
    readonly Text _stageLabel = Label("", 22), _versionLabel = Label("", 16), _idLabel = Label("", 16);
    readonly PreloaderButtonsState _curButtonsState = new();
    readonly SceneObject _progressContent;

    public SceneChangingWindow() => Build(Layers(
    [
        Covering(Picture(Art.view_sky, 1280, 720)),
        Cloud(-70, 70, 300), Cloud(1060, 40, 320), Cloud(170, -80, 220), Cloud(890, -90, 240),
        Fitted(0, Layers(
        [
            Hills(-1280), Hills(0), Hills(1280),
            new Picture { Sprite = Art.plain, Slice = 1, Colour = Lawn }.At(TopLeft, -1280, 719).Size(3840, 720),
            Standing(Art.tree_fruit, 135, 560, 236), Standing(Art.tree_fruit, 1150, 560, 227, isMirrored: true),
            Picture(Art.logo, 900, 348).At(TopLeft, 190, 34),
            Bird(Art.chicken_3, 338, 577, 227, 0), Bird(Art.duck_3, 480, 585, 205, .4f), Bird(Art.owl_3, 606, 571, 205, .9f),
            Bird(Art.chicken_1, 706, 588, 177, .2f, isMirrored: true), Bird(Art.toucan_3, 828, 585, 177, .6f, isMirrored: true), Bird(Art.turkey_3, 960, 584, 223, 1.1f, isMirrored: true),
            _progressContent = Layers([_progressSlider.Fill(), _stageLabel.Fill()]).At(Bottom, 0, 54).Size(480, 40),
            _curButtonsState.At(Bottom, 0, 28).Size(560, 86),
        ]).Size(1280, 720)),
        _versionLabel.Aligned(Left).At(BottomLeft, 24, 8).Size(300, 28),
        _idLabel.Aligned(Right).At(BottomRight, 24, 8).Size(420, 28),
        _supportButton.At(TopRight, 24, 24),
    ]));

    static readonly Colour Lawn = 0xBBE36C;

    static SceneObject Picture(Sprite sprite, float width, float height) => new Picture { Sprite = sprite }.Size(width, height);

    static SceneObject Cloud(float x, float y, float width) => Fitted(0, Layers([Picture(Art.cloud, width, width * .76f).At(TopLeft, x, y).With(new Drift(8, 9 + width / 60))]).Size(1280, 720));

    static SceneObject Hills(float x)
    {
        var hills = Picture(Art.view_hills, 1280, 360).At(Bottom, x);
        if (x != 0) hills.Scale = new(-1, 1, 1);
        return hills;
    }

    // Positions are those of the thing's foot, which is at a fixed height of its picture.
    static SceneObject Standing(Sprite sprite, float x, float foot, float width, bool isMirrored = false)
    {
        var picture = Picture(sprite, width, width * 1.06f);
        picture.Rect.AnchorMin = picture.Rect.AnchorMax = new(0, 1);
        picture.Rect.Pivot = new(.5f, .2f);
        picture.Rect.Offset = new(x, -foot);
        if (isMirrored) picture.Scale = new(-1, 1, 1);
        return picture;
    }

    static SceneObject Bird(Sprite sprite, float x, float foot, float width, float later, bool isMirrored = false) =>
        Standing(sprite, x, foot, width, isMirrored).With(new Breath(later));

    /// <summary>Moves a picture slowly back and forth.</summary>
    sealed class Drift(float way, float seconds) : Component
    {
        protected override void OnEnabled() => Object.MoveTo(new(way, way / 3, 0), seconds).Ease(Ease.InOutSine).Swing().Unscaled();

        protected override void OnDisabled() => Tween.KillAll(this);
    }

    /// <summary>Stretches a picture slightly and back, as if it were breathing.</summary>
    sealed class Breath(float later) : Component
    {
        protected override void OnEnabled() => Object.ScaleTo(Object.Scale * new Vector3(1.015f, .97f, 1), 1.1f).Ease(Ease.InOutSine).Delay(later).Swing().Unscaled();

        protected override void OnDisabled() => Tween.KillAll(this);
    }
}
