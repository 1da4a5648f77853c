using Engine;
using Minigames.Games.garden.Scripts;
using Minigames.Games.lucky_dice.Scripts;
using Minigames.Scripts;
using MiniGames.Api;
using MiniGames.UI;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Data;
using Qel.Vo.UI;

namespace Gallery.Pages;

/// <summary>The minigames and their popups.</summary>
sealed class Fair : WindowPage
{
    protected internal override IReadOnlyDictionary<string, Action> Shown { get; } = new Dictionary<string, Action>
    {
        ["cards"] = () => Open(MinigameType.CardKing),
        ["wheel"] = () => Open(MinigameType.WheelOfFortune),
        ["dice"] = () => Open(MinigameType.LuckyDice),
        ["garden"] = () => Open(MinigameType.Garden),
        ["wheel for crystals"] = () => OpenAfterFreeTurns<WheelOfFortuneMinigameObject>(MinigameType.WheelOfFortune, game => game._gameController.Model.TodayFreeCountSpins = 0),
        ["dice for crystals"] = () => OpenAfterFreeTurns<LuckyDiceMinigame>(MinigameType.LuckyDice, game => game._flow.Data.GameStatus = GameStatus.GameLose),
        ["garden for crystals"] = () => OpenAfterFreeTurns<GardenMinigameObject>(MinigameType.Garden, game => game._flow.Data.SilverDiceCount = 0),
        ["crystals"] = () => UIManager.Instance.Show<AskSpendCrystalsPopup>(new MinigameQuestionArgs(() => { }, 8)),
        ["shop"] = () => UIManager.Instance.Show<AskOpenShopPopup>(new MinigameQuestionArgs(() => { })),
        ["over"] = () => UIManager.Instance.Show<FinishEventPopup>(new MinigameQuestionArgs(() => { })),
        ["prizes"] = () => ApiInstance.Utils.ShowRewardView([.. ApiInstance.Instance.Api.GetRewardsList("wheel_of_fortune", 5).Take(5)], null),
    };

    protected internal override void Prepare(PlayerProfile player) => player.CampModel.BirdPointModel.BirdPoints = 60;

    // Advances the rotation of minigames to this one.
    static void Open(MinigameType type)
    {
        var model = PlayerProfile.Instance.MinigamesModel;
        model.TryInitializeMinigames();
        while (model.ActiveGame!.MinigameType != type)
        {
            ApiInstance.Instance.Api.EndEvent(model.ActiveGame);
            model.ActivateAnnouncedGame();
        }
        UIManager.Instance.Show<MinigamesWindow>();
    }

    static async void OpenAfterFreeTurns<T>(MinigameType type, Action<T> use) where T : MinigameBaseObject
    {
        Open(type);
        await Wait.RealSeconds(1);
        if (Scene.First<T>() is not { } game) return;
        use(game);
        game.UpdateView();
    }
}
