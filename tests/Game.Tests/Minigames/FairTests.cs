using Config.Tests;
using Game.Tests.Data;
using MiniGames.Api;

namespace Game.Tests.Minigames;

/// <summary>A player at the fair, with a hundred crystals, while one of the games is open.</summary>
public abstract class FairTests : PlayerTests
{
    protected FairTests(MinigameType game)
    {
        Tables.FillAll(Path.Combine(AppContext.BaseDirectory, "content", "Configs"));
        Player.CampModel.BirdPointModel.BirdPoints = 60;
        Player.TutorialModel.SetTutorCompleted(ContextTutors.OnboardingMinigamesPresentation);
        Player.MinigamesModel.TryInitializeMinigames();
        for (var i = 0; Player.MinigamesModel.ActiveGame!.MinigameType != game; i++)
        {
            Assert.InRange(i, 0, 4);
            Player.MinigamesModel.ActivateAnnouncedGame();
        }
        Crystals = 100;
        Api.OnShowSpendCrystalWarning += (_, agree) => agree();
    }

    protected MinigameTovelApi Api { get; } = new();

    protected static int Crystals { get => Player.ResourcesModel[ResourceType.Crystal]; set => Player.ResourcesModel[ResourceType.Crystal] = value; }

    /// <summary>The number of prizes that wait on the trailer in the camp.</summary>
    protected static int Trailer => Player.CampModel.UnclaimedTrailerRewards.Count;
}
