using Engine;
using Qel.Vo;
using Qel.Vo.Data;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>Rewards that fly to free places, until there are none.</summary>
sealed class Drops : PlacePage
{
    static readonly ActorStaticType[] _rewards = [Star_1, Chest_wooden_1, Quest_fountain, chicken_egg1, Plant_4, Coin_gold];

    protected override MapData Map => Land.Meadow(7);

    protected override async Task Play(SceneObject guide)
    {
        var drops = guide.Scene!.Container.Get<FieldDropSpawner>();
        for (var i = 0; ; i++)
        {
            drops.DropItemScreenItem(_rewards[i % _rewards.Length], new(1200, 660));
            await Wait.Seconds(.8f);
        }
    }
}
