using Engine;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;

namespace Gallery.Pages;

/// <summary>The level-up screen; --levels shows several levels at once. It is closed after five seconds.</summary>
sealed class LevelUp : PlacePage
{
    protected override async Task Play(SceneObject guide)
    {
        var player = PlayerProfile.Instance;
        player.CampModel.OpenedTileGroups.Add(3);
        var levels = Number("WRENFIELD_LEVELS", 1);
        var needed = 0;
        for (var i = 1; i <= levels; i++) needed += ProfileLevelConfigStorage.Instance.GetLevelConfig(player.ExperienceModel.CurLevel + i)!.required_expirience;
        player.ExperienceModel.AddExperienceAnimated(needed, ScreenHelper.ScreenCenter, false);
        await Wait.Seconds(7);
        Nuvi.Sketch.UIManager.Instance.Hide();
    }
}
