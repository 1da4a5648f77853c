/*
 * Sends rewards flying to their counters every four seconds. Play prepares the player and the
 * interface, adds the tester to the scene and then calls Show in a loop. Show picks the flight by
 * name: some go through the player's models, which start the animation themselves, and others
 * through the tester.
 */
using Engine;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Data;
using Qel.Vo.Energy;
using Qel.Vo.UI;
using Qel.Vo.UI.RewardAnimation;

namespace Gallery.Pages;

/// <summary>Rewards that fly to their counters. --flight names one of them: coins, experience, covered, trailer, egg, many, points.</summary>
sealed class Rewards : PlacePage
{
    protected override async Task Play(SceneObject guide)
    {
        var player = PlayerProfile.Instance;
        player.CampModel.OpenedTileGroups.Add(3);
        new OnboardingUIConditionUpdateEvent(false).Invoke();
        var tester = new AnimationBuilderTester();
        guide.Add(tester);
        await Wait.Seconds(1);
        while (true)
        {
            Show(tester, player, Told("WRENFIELD_FLIGHT"));
            await Wait.Seconds(4);
        }
    }

    /// <summary>
    /// Sets the energy back to 10 first, so each round shows the same gain and doesn't build on the
    /// last.
    /// </summary>
    static void GiveEnergy(PlayerProfile player)
    {
        player.ResourcesModel[ResourceType.Energy] = 10;
        EnergyManager.Instance!.ChangeEnergy(12, auto: false);
    }

    static void Show(AnimationBuilderTester tester, PlayerProfile player, string? name)
    {
        switch (name)
        {
            case "experience": player.ExperienceModel.AddExperienceAnimated(5, ScreenHelper.ScreenCenter, false); break;
            case "covered": player.ExperienceModel.AddExperienceAnimated(5, ScreenHelper.ScreenCenter, true); break;
            case "energy": GiveEnergy(player); break;
            case "trailer": tester.AnimateResourceToOffscreenPosition(); break;
            case "egg": tester.AnimationTest(); break;
            case "many": tester.MultipleAnimationTest(); break;
            case "points": tester.CustomAnimationTestMultiple(); break;
            // Taken for coins, for an unknown name and when no name is given. The amounts go into
            // the model and are then repeated for the flight, so the two must be kept equal; the
            // crystals set off .2 seconds after the coins.
            default:
                player.ResourcesModel.AddResource(new(ResourceType.Coin, 8));
                player.ResourcesModel.AddResource(new(ResourceType.Crystal, 3));
                var flights = AnimationBuilder.Instance!;
                flights.NewAnimationSequence().Append(flights.AnimateResources([new(ResourceType.Coin) { Amount = 8 }, new(ResourceType.Crystal) { Amount = 3, Delay = .2f }]));
                break;
        }
    }
}
