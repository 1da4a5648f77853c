namespace Qel.Vo.UI;

/// <summary>The look of a coloured button in each state: early, normal, hovered, pressed, disabled and waiting.</summary>
sealed class ButtonFace : Component, ITouched
{
    const float Lip = 5, VeilAlpha = .55f, VeilSeconds = .25f;

    static readonly Colour _idleInk = 0x8A7863, _paper = 0xFFF1D6;

    readonly Sprite _ready, _pressed;
    readonly Picture _halo = Framed(Art.ui_halo, 27).Fill(-3, -3, -3, -1).Hidden(), _face, _veil;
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
        _veil = Framed(ready, 24).Fill();
        (_veil.Alpha, _veil.Own.Flat, _veil.Own.Flatness) = (0, _paper, 1);
        // A text alone breaks into lines, or shrinks by itself.
        _words = (parts.Length > 1 ? new SceneObject(new ButtonRow(), [Row(10, parts)]) : Row(10, parts)).Fill(14, 5, 14, 11);
        _dots = new WaitingDots(ink).Fill(0, 0, 0, 6).Hidden();
    }

    internal bool IsPale => _inks.Count > 0;
    internal SceneObject?[] Parts => [_halo, _face, _words, _dots, _veil];

    /// <summary>While true, the button is paler and shows no press, because it does not answer yet.</summary>
    internal bool IsEarly
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Tween.KillAll(_veil);
            if (value) _veil.Alpha = VeilAlpha; else _veil.FadeTo(0, VeilSeconds).Unscaled();
            if (_button != null) Show(_isPointedAt, _isHeld);
        }
    }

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
        var answers = isReady && !IsEarly;
        var isDown = answers && isHeld;
        _halo.Object.Active = answers && isPointedAt && !isHeld;
        _veil.Object.Active = isReady && _veil.Alpha > 0;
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
