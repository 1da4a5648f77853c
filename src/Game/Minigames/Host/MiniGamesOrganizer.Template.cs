using Minigames.Games.garden.Scripts;
using Minigames.Games.lucky_dice.Scripts;
using MiniGames.Api;
using MiniGames.UI;
using Qel.Vo;

namespace Minigames.Scripts;

partial class MiniGamesOrganizer
{
    readonly Text _title = Label("", 36);
    readonly SceneObject _gameplayPanel = Layers([new DiamondsWidget().At(TopLeft, 0, -38)]);
    readonly MinigameSelector[] _selectors =
    [
        new(MinigameIdentificators.CardKing, Art.icon_cards),
        new(MinigameIdentificators.WheelOfFortune, Art.icon_wheel),
        new(MinigameIdentificators.LuckyDice, Art.icon_dice),
        new(MinigameIdentificators.Garden, Art.icon_walk),
    ];

    public MiniGamesOrganizer() => Build(Layers([
        Column(0, [.. _selectors]).At(TopLeft, 12, 70).Size(130, 560),
        Panel(_title, 1040, 600, [_gameplayPanel.Grow()]).At(TopRight),
    ]).Size(1210, 640));

    static MinigameBaseObject Make(string id) => id switch
    {
        MinigameIdentificators.CardKing => new CardKingMinigameObject(),
        MinigameIdentificators.LuckyDice => new LuckyDiceMinigame(),
        MinigameIdentificators.WheelOfFortune => new WheelOfFortuneMinigameObject(),
        _ => new GardenMinigameObject(),
    };
}
