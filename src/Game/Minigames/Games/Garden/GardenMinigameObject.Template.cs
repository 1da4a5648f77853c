using Minigames.Scripts.ExtraRewards;
using MiniGames.UI;
using Qel.Vo;

namespace Minigames.Games.garden.Scripts;

partial class GardenMinigameObject
{
    readonly Text _diceText = Label("", 36), _priceText = Label(""), _goldenDiceText = Label(""), _defaultDiceAmountText = Note(""), _goldenDiceAmountText = Note("");
    readonly ButtonWidget _diceButton, _goldDiceButton;
    readonly FirstLook _firstLook = new();
    readonly Picture _price;
    readonly GameBoardView _board;
    readonly DiceView _dice;
    readonly ChestButton _chestButton;
    readonly ExtraRewardView _extraRewards;
    readonly SceneObject _chestBar;
    readonly MapInfoPopup _slotInfo = new();

    public GardenMinigameObject()
    {
        var chestInfo = new ChestInfoView();
        _extraRewards = new(chestInfo, chest => _flow.TakeChest(chest), _ => ShowReward());
        _dice = new(GameId, Sounds, 142);
        _board = new(DescribeTile, _dice);
        SceneObject play;
        Build(Layers([
            _board.At(TopLeft, -3, 32),
            play = Layers([
                _diceButton = LeafButton([_diceText.Grow(), _price = MainPrice(Art.icon_crystal, _priceText)]).At(Top).Size(232, 84).With(_firstLook),
                _defaultDiceAmountText.At(Top, 0, 88).Size(232, 24),
                _goldDiceButton = Button([Icon(Art.icon_dice_gold, 40), _goldenDiceText.Grow()]).At(Top, 0, 130).Size(232, 64),
                Flag([Label("×2", 18)]).With(new CanvasGroup { BlocksTouches = false }).At(TopRight, -10, 112).Size(56, 36),
                _goldenDiceAmountText.At(Top, 0, 198).Size(232, 24),
                (_chestButton = new(() => ShowChests(!_chestBar!.Active && _flow.IsIdle))).At(Top, 0, 244).Size(232, 188),
            ]).At(TopRight, 0, 36).Size(232, 432),
            _chestBar = Layers([
                Touch([new UIRaycastHandler()]).Fill(),
                Framed(Art.ui_box, 24, [_extraRewards.Fill(20, 14, 20, 18)]).At(Centre, 0, 4).Size(500, 206),
            ]).At(TopLeft, -3, 32).Size(704, 440).Hidden(),
            Preview = new GardenPreview(_board, _dice, play),
            chestInfo,
            _slotInfo,
        ]));
        Preview.At(TopRight, 0, 60).Size(232, 120);
        _chestBar.FindBelow<Button>()!.Click += () => ShowChests(false);
    }
}
