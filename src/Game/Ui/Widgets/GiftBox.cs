namespace Qel.Vo.UI;

/// <summary>Wraps a new discovery as a gift. When it is opened, the lid flies up and the thing inside grows out of a glow.</summary>
public sealed class GiftBox : Component
{
    // The size and the height of the box relative to its parent, since the picture's foot is not at its middle.
    const float Canvas = 1.3f, Raised = .14f;
    const float LidSeconds = .2f, FindSeconds = .25f, GlowSeconds = .3f;

    static readonly Sprite _open = Art.surprise_1.In("#lid{display:none}"), _cover = Art.surprise_1.In("#shadow,#box,#gap{display:none}");

    readonly float _size;
    readonly SceneObject _wrapping;
    readonly Picture _box, _lid, _glow;
    readonly DOPulseAnimation _pulse = new();

    internal GiftBox(float size)
    {
        _size = size;
        Build(Layers([
            _glow = Icon(Art.ui_glow, size * 1.5f).At(Centre).Hidden(),
            _wrapping = Layers([_box = Part(_open), _lid = Part(_cover)]).With(_pulse).Hidden(),
        ]).Size(size, size));
    }

    /// <summary>Shows the closed gift with a pulse, or hides it.</summary>
    internal void Show(bool isWaiting)
    {
        Tween.KillAll(this, complete: true);
        (_wrapping.Active, _glow.Object.Active) = (isWaiting, false);
        if (isWaiting) _pulse.Play();
    }

    internal void Open(SceneObject find)
    {
        Show(true);
        _pulse.Stop();
        find.Scale = default;
        new Sequence(this).Unscaled()
            .Append(_lid.MoveTo(new(-_size * .12f, _size * .5f, 0), LidSeconds).Ease(Ease.OutQuad))
            .Join(_lid.TurnTo(new(0, 0, 24), LidSeconds))
            .Join(_lid.FadeTo(0, LidSeconds).Ease(Ease.InQuad))
            .Call(() => (_glow.Object.Active, _glow.Alpha) = (true, 1))
            .Append(find.ScaleTo(1, FindSeconds).Ease(Ease.OutBack))
            .Join(_box.FadeTo(0, FindSeconds))
            .Append(_glow.FadeTo(0, GlowSeconds))
            .OnEnd(() =>
            {
                (_wrapping.Active, _glow.Object.Active, find.Scale) = (false, false, Vector3.One);
                (_box.Alpha, _lid.Alpha, _lid.Object.Position, _lid.Object.Angles) = (1, 1, default, default);
            });
    }

    Picture Part(Sprite part) => Piece(new Picture { Sprite = part }).At(Centre, 0, -_size * Raised).Size(_size * Canvas, _size * Canvas * 1.25f);
}
