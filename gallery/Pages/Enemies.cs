using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Qel.Vo;
using Qel.Vo.Data;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>Bugs drain the land and are driven away, a burrow is broken down, fluff drifts by and a cloud rains.</summary>
sealed class Enemies : Page
{
    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(App.Folder = Directory.CreateTempSubdirectory().FullName);
        var map = Land.Map(0, -4, -4, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Repeat(".........", 9)]);
        map.PathLevelData = new() { ActorType = ActorDynamicType.fly_fluff, Speed = .5f, StartDelayMin = 1, StartDelayMax = 1, DelayMin = 3, DelayMax = 4, PerSpawnMax = 1, LevelPaths = [new(new(-6, 1), new(6, 1))] };
        return Words.Layers([new Settled(), new FieldHost(map: map), new Show()]);
    }

    sealed class Show : Component
    {
        protected override void OnCreated() => Object.Survives = true;

        protected override void OnStarted() => Run(Steps());

        static IEnumerator<Wait> Steps()
        {
            yield return Wait.Until(() => FieldHost.IsPlayable);
            var layer = FieldHost.Field.ActorsLayer;
            while (true)
            {
                var burrow = (ActorStaticEnemy)layer.SpawnNewStaticActor(Deep_cave_1, new(-2, 2), SpawnCause.Undefined)!;
                layer.SpawnNewStaticActor(Enemy_Statue_1, new(2, -2), SpawnCause.Undefined);
                var cloud = layer.SpawnNewDynamicActor(ActorDynamicType.Cloud, new(2.5f, .5f, 0), false, false)!;
                for (var i = 0; i < 3; i++) layer.SpawnNewDynamicActor(ActorDynamicType.Enemy_bug_1, new(i - 1, -.5f, 0), false, false);
                yield return Wait.Seconds(3);
                cloud.OnTapAction();
                for (var i = 0; i < 3; i++)
                {
                    burrow.TakeDamage(20);
                    foreach (var bug in layer.GetAllDynamicEnemies()) bug.TakeDamage(3);
                    yield return Wait.Seconds(1);
                }
                yield return Wait.Seconds(6);
                layer.Clear();
            }
        }
    }
}
