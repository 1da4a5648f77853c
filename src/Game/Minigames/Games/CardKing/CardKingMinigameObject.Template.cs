using CardKingGame;
using Minigames.Scripts.ExtraRewards;
using MiniGames.UI;
using Qel.Vo;
using Qel.Vo.UI;

namespace MiniGames.Api;

partial class CardKingMinigameObject
{
    const int InRow = 4, Cards = 12, Prizes = 6;
    const float Gap = 10;

    readonly CardView[] _cardViews;
    readonly ButtonWidget[] _prizes = [.. Enumerable.Range(0, Prizes).Select(_ => Touch([]).Size(96, 96))];
    readonly Text _pairsText = Heading(""), _flipCostPrefixText = Heading(""), _freeFlipsText = Heading(""), _chancesText = Note(""), _flipCostText = Label(""), _resetText = Label("");
    readonly Picture _crystalIcon = Icon(Art.icon_crystal, 30);
    readonly SceneObject _flipCost;
    readonly ButtonWidget _resetButton;
    readonly PulseAnimation _resetPulse;
    readonly ChestInfoView _prizeInfo = new();

    public CardKingMinigameObject()
    {
        _cardViews = [.. Enumerable.Range(0, Cards).Select(i => new CardView(Press).At(Centre))];
        _flipCost = Row(6, [_flipCostPrefixText, _freeFlipsText, _crystalIcon, _flipCostText]);
        _flipCost.Get<Stack>().Align = Centre;
        SceneObject play, reset;
        Build(Layers([
            Layers([.. _cardViews.Select(Place)]).At(TopLeft, 0, 22).Size(InRow * (CardView.Width + Gap), 470),
            Framed(Art.ui_box, 24, [Column(8, [_pairsText.Height(30), Grid(3, 10, [.. _prizes]).Grow()]).Fill(18, 14, 18, 20)]).At(TopRight, 0, 22).Size(344, 276),
            play = Layers([
                _flipCost.At(Top, 0, 8).Size(344, 32),
                _chancesText.At(Top, 0, 44).Size(344, 24),
                reset = Layers([_resetButton = Button([Icon(Art.icon_shuffle, 36), _resetText]).Fill()]).At(Bottom).Size(344, 68),
            ]).At(BottomRight).Size(344, 160),
            Preview = new CardKingPreview(_cardViews, play),
            _prizeInfo,
        ]).With(_resetPulse = new PulseAnimation(reset) { _scaleMultiplier = 1.05f, _scaleTime = .5f }));
        Preview.At(BottomRight, 0, 40).Size(344, 90);
    }

    // Wraps the card in a frame that keeps its place while the card moves.
    static SceneObject Place(CardView card, int i) =>
        Layers([card]).At(TopLeft, i % InRow * (CardView.Width + Gap), i / InRow * (CardView.Height + 6)).Size(CardView.Width, CardView.Height);
}
