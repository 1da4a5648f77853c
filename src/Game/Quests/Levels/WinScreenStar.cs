namespace Qel.Vo;

/// <summary>One of the stars above a won level. It stays pale when it was not earned.</summary>
public sealed class WinScreenStar : Component
{
    const float FirstSeconds = .5f, NextSeconds = .2f, FxSeconds = 1.5f;

    readonly SceneObject _star, _fx;

    internal WinScreenStar(float size, float angle)
    {
        Build(Layers([
            _fx = Piece(new Particles { Effect = ArtEffects.Claim() }).At(Centre).Hidden(),
            Icon(Art.icon_star.In("idle"), size),
            _star = Icon(Art.icon_star, size).Hidden(),
        ]).Size(size, size));
        Object.Angles = new(0, 0, angle);
    }

    /// <summary>Pops up after the stars before it.</summary>
    public void Activate(float animTime, int indx)
    {
        Tween.KillAll(_star);
        _star.Active = true;
        WindowAnimation.BounceIn(_star, animTime / 4, 1.3f, 1.05f, 1.2f, 1).Delay(FirstSeconds + indx * NextSeconds).OnComplete(Shine);
    }

    internal void Clear() => (_star.Active, _fx.Active) = (false, false);

    void Shine()
    {
        (_fx.Active, _fx.Scale) = (true, default);
        _fx.ScaleTo(1, FxSeconds);
    }
}
