namespace Qel.Vo;

/// <summary>Clouds that close from both sides, with a traveller on them.</summary>
public class LevelLoadingScreenVisualClouds : LevelLoadingScreenVisualBase
{
    const float Seconds = .7f;
    const int Columns = 5, Rows = 5;

    readonly List<SceneObject> _clouds = [];
    readonly Picture _air;
    readonly SceneObject _traveller;

    public LevelLoadingScreenVisualClouds() : this(Art.wren_stand, 434, 0xD9E5FF) { }

    protected LevelLoadingScreenVisualClouds(Sprite traveller, float width, Colour air)
    {
        _air = new Picture { Sprite = Art.plain, Slice = 1, Colour = air, IsOpaque = true }.Cover();
        _traveller = new Picture { Sprite = traveller, Trim = true }.At(Top, 0, 120).Size(width * .55f, 250);
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
                _clouds.Add(Cloud(column * 300 - 60 + row % 2 * 130, row * 185 - 30, 520 + (row * 7 + column * 5) % 4 * 30));
        _clouds.Add(Cloud(640, 490, 620));
        Build(Layers([_air, Covering(Layers([.. _clouds]).Size(1280, 720)), Fitted(0, Layers([_traveller]).Size(1280, 720))]));
    }

    protected virtual GlobalEnums.OneShotSoundType CloseSound => GlobalEnums.OneShotSoundType.CloudClose;
    protected virtual GlobalEnums.OneShotSoundType OpenSound => GlobalEnums.OneShotSoundType.CloudOpen;

    public override void CloseView(Action onComplete)
    {
        CloseSound.Play();
        (_air.Alpha, _traveller.Scale) = (0, default);
        var close = new Sequence(this).Unscaled();
        foreach (var cloud in _clouds)
        {
            cloud.Position = Outside(cloud);
            close.Join(cloud.MoveTo(default, Seconds).Ease(Ease.OutQuart));
        }
        close.Join(_air.FadeTo(1, Seconds)).Append(_traveller.ScaleTo(1, .3f).Ease(Ease.OutBack)).OnComplete(() =>
        {
            Run(Hop());
            onComplete();
        });
    }

    public override void OpenView(Action onComplete)
    {
        OpenSound.Play();
        StopRoutines();
        Tween.KillAll(_traveller);
        _air.Alpha = 0;
        _traveller.ScaleTo(0, .2f).Ease(Ease.InBack).Unscaled();
        var open = new Sequence(this).Unscaled();
        foreach (var cloud in _clouds) open.Join(cloud.MoveTo(Outside(cloud), Seconds).Ease(Ease.InQuad));
        open.OnComplete(() =>
        {
            Object.Destroy();
            onComplete();
        });
    }

    static SceneObject Cloud(float x, float y, float width) =>
        new Picture { Sprite = Art.cloud }.At(TopLeft, x - width / 2, y - width * .38f).Size(width, width * .763f);

    static Vector3 Outside(SceneObject cloud) => new(cloud.Rect.Offset.X + cloud.Rect.Size.X / 2 < 640 ? -1150 : 1150, 0, 0);

    IEnumerator<Wait> Hop()
    {
        while (true)
        {
            yield return Wait.RealSeconds(.8f);
            yield return _traveller.JumpTo(_traveller.Position, 34, .4f).Unscaled();
        }
    }
}
