using System.Numerics;
using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Qel.Vo;
using Qel.Vo.Common.Data;

namespace Gallery.Pages;

/// <summary>The camp of a player who comes home with a full trailer on a day with a chest. Both are emptied in turn.</summary>
sealed class Gifts : Page
{
    static readonly Enum[] _won = [ActorStaticType.Chest_wooden_1, ActorDynamicType.goose1, ActorStaticType.Plant_6, ActorStaticType.Coin_bronze];

    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "gallery-gifts"));
        return Words.Layers([new FieldHost(), new Guide()]);
    }

    sealed class Guide : Component
    {
        protected override void OnCreated() => Object.Survives = true;

        protected override void OnStarted() => Run(Lead());

        static IEnumerator<Wait> Lead()
        {
            yield return Wait.Until(() => FieldHost.IsPlayable);
            var camp = PlayerProfile.Instance.CampModel;
            foreach (var prize in _won) camp.UnclaimedTrailerRewards.AddUnclaimed(prize);
            camp.OpenedTileGroups.Add(5);
            new Qel.Utils.TimeTickEvent(1).Invoke();
            var (view, trailer, chest) = (Scene.First<CameraBehaviour>()!, Scene.First<CampTrailer>()!, Scene.First<DailyChest>()!);
            view.FocusAtPosition((trailer.Object.WorldPosition + chest.Object.WorldPosition) / 2 + new Vector3(0, 2, 0), .6f, 0);
            yield return Wait.Seconds(3);
            foreach (var _ in _won)
            {
                trailer.ClickTrailer();
                yield return Wait.Seconds(2);
            }
            chest.OnTutorialGetReward();
        }
    }
}
