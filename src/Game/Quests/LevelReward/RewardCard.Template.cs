namespace Qel.Vo.UI;

partial class RewardCard
{
    const uint Things = 0xFFE3B8, Birds = 0xFFDDE6, Dear = 0xE6DBFF;

    readonly RewardCardCollectedState _collectedState;
    readonly RewardCardState[] _cardStates;
    readonly ButtonWidget _cardButton;
    readonly ActorUI _actorIcon = new();
    readonly SceneObject _actorRoot, _recommendedFlag, _bestValueFlag, _front, _back;
    readonly Picture _tint;
    readonly Text _nameText = Name("", 16), _cost = Label("28");
    readonly CanvasGroup _canvasGroup = new();
    readonly Particles _particles = new Particles { Effect = ArtEffects.Claim() }.Hidden();

    internal RewardCard()
    {
        var subtitle = Note("");
        var (chest, collect) = (Yours(), Yours());
        var buy = Button([Icon(Art.icon_crystal, 34), _cost]);
        var cancel = QuietButton("[win_rewards_undo]");
        var (face, shine, check) = (Framed(Art.ui_slot, 24).Fill(), Icon(Art.spark, 40).At(TopLeft, 12, 12).Hidden(), Icon(Art.ui_check, 46).At(TopRight, -12, -10).Hidden());
        Build(Layers([
            _particles.At(Centre),
            _front = Layers([_cardButton = Touch([
                face,
                _tint = Tint(Things, [_actorRoot = Layers([_actorIcon.Size(118, 118).At(Centre)])]).Size(148, 134).At(Top, 0, 8),
                shine,
                Column(0, [_nameText, subtitle]).Size(136, 66).At(Top, 0, 148),
                chest.At(Bottom, 0, 14), collect.At(Bottom, 0, 14), buy.Size(140, 50).At(Bottom, 0, 14), cancel.Size(140, 50).At(Bottom, 0, 14).Hidden(),
            ]).Fill().With(GlowEffect),
            _recommendedFlag = Sticker(Art.ui_flag, "[win_rewards_recommended]").At(Top, 0, -24).Hidden(),
            _bestValueFlag = Sticker(PlumFlag, "[win_rewards_best]").At(Top, 0, -24).Hidden(),
            check]),
            _back = Framed(Art.ui_twin_back, 24, [Icon(Art.icon_bird_points, 76).At(Centre)]).Fill().Hidden(),
        ]).Size(164, 280).With(_canvasGroup));
        _collectedState = new() { _bg = face, _checkIcon = check, _cancelButton = cancel, _shine = shine };
        _cardStates =
        [
            new RewardCardBuyState { _buyButton = buy, _costText = _cost, _subtitleText = subtitle },
            new RewardCardChestState { _collectLabel = chest, _subtitleText = subtitle },
            new RewardCardCollectState { _collectButton = collect, _subtitleText = subtitle },
        ];
        Object.Attach([_collectedState, .. _cardStates]);
    }

    internal static Text Yours()
    {
        var text = Heading("[win_rewards_free]").Size(140, 50).Hidden();
        text.Colour = 0x2E8B3F;
        return text;
    }
}
