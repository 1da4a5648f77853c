using Minigames.Api;
using Minigames.Scripts.ExtraRewards;
using MiniGames.UI;
using Qel.Vo;
using WheelOfFortune;

namespace MiniGames.Api;

partial class WheelOfFortuneMinigameObject
{
    readonly WheelView _wheelView;
    readonly Text _onceSpinText = Label("", 36), _priceOnceSpinText = Label(""), _multiSpinsText = Label(""), _priceNSpinText = Label(""), _freeSpinsText = Label("", 18), _todayChancesText = Note("");
    readonly ButtonWidget _spinOnceButton, _spinNButton;
    readonly FirstLook _firstLook = new();
    readonly Picture _priceContainer, _freeSpinsContainer;
    readonly ExtraRewardView _extraRewards;

    public WheelOfFortuneMinigameObject()
    {
        var info = new ChestInfoView();
        _wheelView = new(info);
        _extraRewards = new(info, chest => _gameController.TakeChest(chest), _ => ShowReward());
        SceneObject play;
        Build(Layers([
            _wheelView.At(TopLeft, -3, 32),
            play = Layers([
                _spinOnceButton = LeafButton([_onceSpinText.Grow(), _priceContainer = MainPrice(Art.icon_crystal, _priceOnceSpinText)]).At(TopLeft, 0, 22).Size(466, 84).With(_firstLook),
                _freeSpinsContainer = Flag([_freeSpinsText]).With(new CanvasGroup { BlocksTouches = false }).At(Top, 0, 2),
                _spinNButton = Button([_multiSpinsText.Grow(), Price(Art.icon_crystal, _priceNSpinText)]).At(TopLeft, 0, 124).Size(466, 64),
                _todayChancesText.At(Top, 0, 200).Size(466, 24),
            ]).At(TopRight).Size(466, 226),
            Framed(Art.ui_box, 24, [_extraRewards.Fill(20, 14, 20, 18)]).At(TopRight, 0, 236).Size(466, 250),
            Preview = new WheelOfFortunePreview(_wheelView, play),
            info,
        ]));
        Preview.At(TopRight, 0, 60).Size(466, 120);
    }
}
