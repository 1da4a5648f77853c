using Minigames.Scripts;
using Qel.Vo;
using Qel.Vo.UI;

namespace CardKingGame;

/// <summary>A card that turns over. Its face shows the rarity of the prize.</summary>
public sealed class CardView : Component
{
    internal const float Width = 138, Height = 152;
    const float TurnSeconds = .25f, ShineSeconds = 6;
    const int Legendary = 2;

    static readonly Sprite[] _faces = [Art.ui_twin_face, Art.ui_twin_face.In(".tint{fill:#CDEFFB}"), Art.ui_twin_face.In(".tint{fill:#FFDF7A}")];
    static readonly Sprite _freeSuit = Art.ui_twin_back.In(".plum{--lt:#F3EAFF;--md:#D9C2FA;--dk:#A97FE0;--ink:#5A3A8C}");

    readonly SceneObject _face, _back, _thing, _legendary;
    readonly Picture _suit = Piece(new Picture()), _open = Piece(new Picture()), _check = Icon(Art.ui_check, 38).At(TopRight, -4, -4).Hidden();
    readonly Text _countText = Label("", 18);

    internal CardView(Action<CardView> press)
    {
        var button = Touch([
            _face = Layers([
                _open.Fill(),
                _legendary = Layers([Icon(Art.ui_glow, 112).At(Centre, 0, -4).With(new TextUpscaleAnim { _animTime = 1 })])
                    .With(new CardGlow(), new UiGlowAnimation { _glowInterval = new(ShineSeconds) }),
                _thing = Layers([]).Fill(14, 12, 14, 22), _countText.At(BottomRight, 14, 16).Size(60, 24), _check,
            ]),
            _back = Layers([_suit.Fill(), Icon(Art.icon_bird_points, 64).At(Centre, 0, -4)]),
        ]).Fill();
        Build(Layers([button]).Size(Width, Height));
        button.Click += () => press(this);
    }

    public CardModel Model { get; private set; } = null!;
    public bool IsUp => _face.Active;

    /// <summary>Shows another card, without an animation.</summary>
    public void Init(CardModel model, bool isUp)
    {
        Model = model;
        _thing.ClearHierarchy();
        if (model.Reward.GetIcon() is { } icon) _thing.Add(Icon(icon, 100).At(Centre));
        _countText.Content = model.Reward.Count > 1 ? $"×{model.Reward.Count}" : "";
        _open.Sprite = _faces[Math.Clamp(model.Reward.Rarity, 0, _faces.Length - 1)];
        _legendary.Active = model.Reward.Rarity == Legendary;
        _check.Object.Active = model.IsRewardReceived;
        Lie(isUp);
    }

    /// <summary>Shows a side at once and stops a running turn.</summary>
    public void Lie(bool isUp)
    {
        Tween.KillAll(this);
        Object.Scale = Vector3.One;
        ShowSide(isUp);
    }

    public Tween Turn(bool isUp) => IsUp == isUp ? new Sequence(this) : new Sequence(this).Unscaled()
        .Append(this.ScaleTo(new Vector3(0, 1.06f, 1), TurnSeconds / 2).Ease(Ease.InQuad))
        .Call(() => ShowSide(isUp))
        .Append(this.ScaleTo(Vector3.One, TurnSeconds / 2))
        .Call(() => _legendary.Find<CardGlow>()!.Play());

    public void PlayMatchAnimation()
    {
        _check.Object.Active = true;
        Object.Burst(Model.Reward.Rarity == Legendary ? ArtEffects.Firework() : ArtEffects.Claim());
        this.Spring();
    }

    // A paler back marks a card that is free to turn again.
    void ShowSide(bool isUp)
    {
        (_face.Active, _back.Active) = (isUp, !isUp);
        _suit.Sprite = Model is { IsFree: true } ? _freeSuit : Art.ui_twin_back;
    }
}
