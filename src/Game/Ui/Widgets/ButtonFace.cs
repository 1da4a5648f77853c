namespace Qel.Vo.UI;

/// <summary>The look of a coloured button in each state: normal, hovered, pressed, disabled and waiting.</summary>
sealed class ButtonFace : Component, ITouched
{
    const float Lip = 5;

    static readonly Colour _idleInk = 0x8A7863;

    readonly Sprite _ready, _pressed;
    readonly Picture _halo = Framed(Art.ui_halo, 27).Fill(-3, -3, -3, -1).Hidden(), _face;
    readonly SceneObject _words;
    readonly WaitingDots _dots;
    readonly List<(Text Text, Colour Colour, Colour? Outline)> _inks = [];
    ButtonWidget? _button;
    bool _isPointedAt, _isHeld;

    internal ButtonFace(Sprite ready, Sprite pressed, uint ink, ReadOnlySpan<SceneObject?> parts)
    {
        (_ready, _pressed) = (ready, pressed);
        _halo.LetsTouchesThrough = true;
        _face = Framed(ready, 24).Fill();
        _words = Row(10, parts).Fill(14, 5, 14, 11);
        _dots = new WaitingDots(ink).Fill(0, 0, 0, 6).Hidden();
    }

    internal bool IsPale => _inks.Count > 0;
    internal SceneObject?[] Parts => [_halo, _face, _words, _dots];

    public void OnPointerEnter(Touch touch) => Show(_isPointedAt = true, _isHeld);

    public void OnPointerLeft(Touch touch) => Show(_isPointedAt = false, _isHeld);

    public void OnPointerDown(Touch touch) => Show(_isPointedAt, _isHeld = true);

    public void OnPointerUp(Touch touch) => Show(_isPointedAt, _isHeld = false);

    protected override void OnCreated()
    {
        _button = Object.Find<ButtonWidget>()!;
        _button.Switched += () => Show(_isPointedAt, _isHeld);
    }

    protected override void OnEnabled() => Show(_isPointedAt = false, _isHeld = false);

    void Show(bool isPointedAt, bool isHeld)
    {
        var (isReady, isWaiting) = (_button!.Interactable, _button.IsWaiting);
        var isDown = isReady && isHeld;
        _halo.Object.Active = isReady && isPointedAt && !isHeld;
        _face.Sprite = isDown ? _pressed : isReady || isWaiting ? _ready : Art.ui_button_disabled;
        _words.Position = new(0, isDown ? -Lip : 0, 0);
        (_words.Active, _dots.Object.Active) = (!isWaiting, isWaiting);
        if (isReady || isWaiting) Ink(); else Pale();
    }

    void Pale()
    {
        if (_inks.Count > 0) return;
        foreach (var part in _words.All<Drawn>())
        {
            if (part is not Text text)
            {
                part.Material = Material.Grey;
                continue;
            }
            _inks.Add((text, text.Colour, text.Outline));
            (text.Colour, text.Outline) = (_idleInk, null);
        }
    }

    void Ink()
    {
        if (_inks.Count == 0) return;
        foreach (var part in _words.All<Drawn>()) part.Material = Material.Common;
        foreach (var (text, colour, outline) in _inks) (text.Colour, text.Outline) = (colour, outline);
        _inks.Clear();
        foreach (var price in _words.All<PriceTag>()) price.Tint();
    }
}
