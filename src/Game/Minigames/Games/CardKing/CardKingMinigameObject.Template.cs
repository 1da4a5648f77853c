using CardKingGame;
using Minigames.Api;
using MiniGames.UI;
using Qel.Vo;

namespace MiniGames.Api;

partial class CardKingMinigameObject
{
    const int InRow = 4, Cards = 12, Prizes = 6;
    const float Gap = 10;

    readonly CardView[] _cardViews;
    readonly SceneObject[] _prizes = [.. Enumerable.Range(0, Prizes).Select(_ => Layers([]).Size(96, 96))];
    readonly Text _costText = Heading(""), _chancesText = Note(""), _resetText = Label("");
    readonly ButtonWidget _resetButton;

    public CardKingMinigameObject()
    {
        _cardViews = [.. Enumerable.Range(0, Cards).Select(i => new CardView(Press).At(TopLeft, i % InRow * (CardView.Width + Gap), i / InRow * (CardView.Height + 6)))];
        SceneObject play;
        Build(Layers([
            new DiamondsWidget(GameId).At(TopLeft, 0, -38),
            Layers([.. _cardViews]).At(TopLeft, 0, 22).Size(InRow * (CardView.Width + Gap), 470),
            Framed(Art.ui_box, 24, [Grid(3, 10, [.. _prizes]).Fill(18, 16, 18, 18)]).At(TopRight, 0, 26).Size(344, 236),
            play = Layers([
                _costText.At(Top, 0, 8).Size(344, 30),
                _chancesText.At(Top, 0, 44).Size(344, 24),
                _resetButton = Button([Icon(Art.icon_shuffle, 36), _resetText]).At(Bottom).Size(344, 68),
            ]).At(BottomRight).Size(344, 160),
            Preview = new MinigamePreview(play),
        ]));
        Preview.At(BottomRight, 0, 40).Size(344, 90);
    }
}
