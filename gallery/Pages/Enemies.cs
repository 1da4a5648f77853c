using Engine;
using Qel.Vo;
using Qel.Vo.Data;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>Bugs that drain the land and are driven away, a burrow that is destroyed, drifting fluff and a raining cloud.</summary>
sealed class Enemies : PlacePage
{
    protected override MapData Map
    {
        get
        {
            var map = Land.Meadow(9);
            map.PathLevelData = new() { ActorType = ActorDynamicType.fly_fluff, Speed = .5f, StartDelayMin = 1, StartDelayMax = 1, DelayMin = 3, DelayMax = 4, PerSpawnMax = 1, LevelPaths = [new(new(-6, 1), new(6, 1))] };
            return map;
        }
    }

    protected override async Task Play(SceneObject guide)
    {
        var layer = FieldHost.Field.ActorsLayer;
        while (true)
        {
            var burrow = (ActorStaticEnemy)Put(Deep_cave_1, -2, 2);
            Put(Enemy_Statue_1, 2, -2);
            var cloud = layer.SpawnNewDynamicActor(ActorDynamicType.Cloud, new(2.5f, .5f, 0), false, false)!;
            for (var i = 0; i < 3; i++) layer.SpawnNewDynamicActor(ActorDynamicType.Enemy_bug_1, new(i - 1, -.5f, 0), false, false);
            await Wait.Seconds(3);
            cloud.OnTapAction();
            for (var i = 0; i < 3; i++)
            {
                burrow.TakeDamage(20);
                foreach (var bug in layer.GetAllDynamicEnemies()) bug.TakeDamage(3);
                await Wait.Seconds(1);
            }
            await Wait.Seconds(6);
            layer.Clear();
        }
    }
}
