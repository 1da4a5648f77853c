using Minigames.Api;
using Minigames.Scripts.ExtraRewards;
using MiniGames.Api;
using MiniGames.UI;
using Qel.Vo;

namespace Minigames.Games.lucky_dice.Scripts;

partial class LuckyDiceMinigame
{
    const int Steps = GameplayFlowController.Steps;
    const float StepGap = 18, Width = 952;
    const string Gold = ".leaf{--hi:#FFF3C4;--lt:#FFE07A;--md:#FFC93C;--dk:#E59A1C;--ink:#7A4A12}", Berry = ".leaf{--hi:#FFC9AE;--lt:#FF8D6E;--md:#F2554C;--dk:#C3304B;--ink:#6E1A36}";

    readonly ButtonWidget[] _presents = [.. Enumerable.Range(0, Steps).Select(_ => Touch([]))];
    readonly Picture[] _cells = [.. Enumerable.Range(0, GameplayFlowController.MaxPositions).Select(_ => new Picture { Sprite = Art.ui_cell_off })];
    readonly Text[] _numbers = [.. Enumerable.Range(1, GameplayFlowController.MaxPositions).Select(number => Label($"{number}"))];
    readonly DiceView _leftDice = new(MinigameIdentificators.LuckyDice, Sounds, 104, 6), _rightDice = new(MinigameIdentificators.LuckyDice, Sounds, 104, -8);
    readonly Text _rollText = Label("", 36), _chancesText = Note("").Aligned(Left), _resetWaitText = Note(""), _resetText = Label(""), _hintText = Line(""), _giveUpText = Label(""), _retryText = Label(""), _priceText = Label("");
    readonly Picture _hint;
    readonly ChestInfoView _prizeInfo = new();
    readonly ButtonWidget _rollButton, _resetButton, _giveUpButton, _retryButton;

    public LuckyDiceMinigame()
    {
        SceneObject play;
        Build(Layers([
            Even(StepGap, [.. _presents]).At(Top, 0, 30).Size(Width, 128),
            .. Enumerable.Range(1, Steps - 1).Select(i => Icon(Art.ui_arrow, 28).At(Top, (i - Steps / 2f) * (Width + StepGap) / Steps, 78)),
            _leftDice.At(TopLeft, 352, 184), _rightDice.At(TopLeft, 496, 184),
            Even(2, [.. _cells.Zip(_numbers, (cell, number) => Piece(cell, [number.Fill(0, 0, 0, 8)]))]).At(Top, 0, 322).Size(Width, 60),
            play = Layers([
                Layers([(_hint = Box([_hintText.Fill(16, 10, 16, 14)])).Fill()]).At(TopLeft, 0, 192).Size(310, 84),
                _resetWaitText.At(TopRight, 0, 172).Size(290, 24),
                _resetButton = Button([_resetText]).At(TopRight, 0, 198).Size(290, 68),
                _rollButton = LeafButton([_rollText]).At(Bottom, 0, 0).Size(322, 80),
                _chancesText.At(Bottom, 360, 28).Size(230, 24),
                _giveUpButton = Button([_giveUpText]).At(Bottom, -200, 6).Size(240, 68).With(new FirstLook()),
                _retryButton = LeafButton([_retryText.Grow(), Price(Art.icon_crystal, _priceText)]).At(Bottom, 80, 6).Size(300, 68).With(new FirstLook()),
            ]),
            Preview = new LuckyDicePreview([_leftDice, _rightDice], play, () =>
            {
                ShowDice();
                Redraw();
            }),
            _prizeInfo,
        ]));
        Preview.At(Bottom).Size(400, 90);
    }
}
