using System.Numerics;
using Engine;
using Qel.Vo;
using Qel.Vo.Common.Data;

namespace Gallery.Pages;

/// <summary>The shore when a player comes home with a full trailer on a day with a chest. Both are emptied in turn; the trader's truck is closed.</summary>
sealed class Gifts : PlacePage
{
    static readonly Enum[] _won = [ActorStaticType.Chest_wooden_1, ActorDynamicType.goose1, ActorStaticType.Plant_6, ActorStaticType.Coin_bronze];

    protected internal override void Prepare(PlayerProfile player)
    {
        while (player.LevelsModel.CurrentLevel <= 4) player.LevelsModel.OpenNextLevel();
        if (!player.CampModel.OpenedTileGroups.Contains(5)) player.CampModel.OpenedTileGroups.Add(5);
        foreach (var prize in _won) player.CampModel.UnclaimedTrailerRewards.AddUnclaimed(prize);
    }

    protected override async Task Play(SceneObject guide)
    {
        var (view, trailer, chest) = (Scene.First<CameraBehaviour>()!, Scene.First<CampTrailer>()!, Scene.First<DailyChest>()!);
        view.FocusAtPosition((trailer.Object.WorldPosition + chest.Object.WorldPosition) / 2 + new Vector3(0, 2, 0), .6f, 0);
        await Wait.Seconds(3);
        foreach (var _ in _won)
        {
            trailer.ClickTrailer();
            await Wait.Seconds(2);
        }
        chest.OnTutorialGetReward();
    }
}
