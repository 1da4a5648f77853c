using Engine;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;
using Qel.Vo.UI;

namespace Gallery.Pages;

/// <summary>The rewards of a won level. --level names the level, --press the keys to press after three seconds. In the camp, the rewards are taken off the trailer.</summary>
sealed class Prizes : PlacePage
{
    protected override int UsualLevel => 2;

    protected override async Task Play(SceneObject guide)
    {
        PlayerProfile.Instance.ResourcesModel[ResourceType.Crystal] = 65;
        // Enough bird power to show the card that costs a video.
        PlayerProfile.Instance.CampModel.BirdPointModel.MaxBirdPower = 60;
        UIManager.Instance.Show<WinScreenWindow>();
        await Wait.Seconds(3);
        foreach (var key in (Told("WRENFIELD_PRESS") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var wanted = LocalizationManager.Instance.Translate($"[{key}]");
            UIManager.Instance.Object.All<ButtonWidget>(asleepToo: false).Find(part => part.Object.All<Text>(asleepToo: false).Exists(text => text.Content == wanted || text.Content == key))?.Press();
            await Wait.Seconds(.5f);
        }
        while (PlayerProfile.Instance.CampModel.UnclaimedTrailerRewards.Count == 0) await Wait.Frame;
        await FieldHost.GoTo(GameLevelManager.CampLevelID);
        await Wait.Seconds(2);
        while (PlayerProfile.Instance.CampModel.UnclaimedTrailerRewards.Count > 0)
        {
            Scene.First<CampTrailer>()!.ClickTrailer();
            await Wait.Seconds(1);
        }
    }
}
