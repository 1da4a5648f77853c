using Qel.Vo;

namespace CardKingGame;

/// <summary>A card that turns over. The finer its prize, the finer its face.</summary>
public sealed class CardView : Component
{
    internal const float Width = 138, Height = 152;
    const float TurnSeconds = .25f;

    static readonly uint[] _tints = [0xFFDDE6, 0xCDEFFB, 0xFFEFB0];

    readonly SceneObject _face, _back, _thing;
    readonly Picture _tint, _check = Icon(Art.ui_check, 38).At(TopRight, -4, -4).Hidden();
    readonly Text _countText = Label("", 18);
    readonly Particles _particles = new Particles { Effect = ArtEffects.Claim() }.Hidden();

    internal CardView(Action<CardView> press)
    {
        var button = Touch([
            _face = Layers([
                Piece(new Picture { Sprite = Art.ui_twin_face }).Fill(), _tint = Tint(_tints[0], []).Fill(13, 13, 13, 19),
                _thing = Layers([]).Fill(14, 12, 14, 22), _countText.At(BottomRight, 14, 16).Size(60, 24), _check,
            ]),
            _back = Layers([Piece(new Picture { Sprite = Art.ui_twin_back }).Fill(), Icon(Art.icon_bird_points, 64).At(Centre, 0, -4)]),
        ]).Fill();
        Build(Layers([_particles.At(Centre), button]).Size(Width, Height));
        button.Click += () => press(this);
    }

    public CardModel Model { get; private set; } = null!;
    public bool IsUp => _face.Active;

    /// <summary>Lies down as another card.</summary>
    public void Init(CardModel model, bool isUp)
    {
        Model = model;
        foreach (var old in _thing.Children.ToArray()) old.Destroy();
        if (model.Reward.GetIcon() is { } icon) _thing.Add(Icon(icon, 100).At(Centre));
        _countText.Content = model.Reward.Count > 1 ? $"×{model.Reward.Count}" : "";
        _tint.Colour = _tints[Math.Clamp(model.Reward.Rarity, 0, _tints.Length - 1)];
        _check.Object.Active = model.IsRewardReceived;
        (_face.Active, _back.Active) = (isUp, !isUp);
    }

    public Tween Turn(bool isUp) => IsUp == isUp ? new Sequence(this) : new Sequence(this).Unscaled()
        .Append(this.ScaleTo(new Vector3(0, 1.06f, 1), TurnSeconds / 2).Ease(Ease.InQuad))
        .Call(() => (_face.Active, _back.Active) = (isUp, !isUp))
        .Append(this.ScaleTo(Vector3.One, TurnSeconds / 2));

    public void PlayMatchAnimation()
    {
        _check.Object.Active = _particles.Object.Active = true;
        _particles.Play();
        new Sequence(this).Unscaled().Append(this.ScaleTo(1.1f, .12f)).Append(this.ScaleTo(1, .25f).Ease(Ease.OutBack));
    }
}
