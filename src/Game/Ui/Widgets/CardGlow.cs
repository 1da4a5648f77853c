namespace Qel.Vo.UI;

/// <summary>A glint that runs over a card.</summary>
public sealed class CardGlow : Component
{
    const float Inset = 7, Seconds = .45f, Width = 46;

    readonly SceneObject _glint = Piece(new Picture { Sprite = Art.plain, Slice = 1, Alpha = .45f, LetsTouchesThrough = true }).Hidden();

    public void Play()
    {
        if (!Object.IsAwake) return;
        Tween.KillAll(_glint);
        var card = Object.Rect.Area.Size;
        var way = card.X / 2 + Width * 2;
        _glint.Size(Width, card.Y * 1.4f);
        (_glint.Active, _glint.Position) = (true, new(-way, 0, 0));
        _glint.MoveTo(new(way, 0, 0), Seconds).Ease(Ease.InOutSine).Unscaled().OnEnd(() => _glint.Active = false);
    }

    protected override void OnCreated()
    {
        _glint.Angles = new(0, 0, -20);
        Object.Add(Layers([_glint]).Fill(Inset, Inset, Inset, Inset * 2).With(new Mask()));
    }
}
