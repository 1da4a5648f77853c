using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Qel.Vo;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>Rewards that fly to a free place, until there is none.</summary>
sealed class Drops : Page
{
    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(App.Folder = Directory.CreateTempSubdirectory().FullName);
        return Words.Layers([new Settled(), new FieldHost(map: Land.Map(0, -3, -3, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Repeat(".......", 7)])), new Shower()]);
    }

    sealed class Shower : Component
    {
        protected override void OnCreated() => Object.Survives = true;

        protected override void OnStarted() => Run(Steps());

        static IEnumerator<Wait> Steps()
        {
            yield return Wait.Until(() => FieldHost.IsPlayable);
            var drops = Scene.AllOpen[0].Container.Get<FieldDropSpawner>();
            ActorStaticType[] rewards = [Star_1, Chest_wooden_1, Quest_fountain, chicken_egg1, Plant_4, Coin_gold];
            for (var i = 0; ; i++)
            {
                drops.DropItemScreenItem(rewards[i % rewards.Length], new(1200, 660));
                yield return Wait.Seconds(.8f);
            }
        }
    }
}
