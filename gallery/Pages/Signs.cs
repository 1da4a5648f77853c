using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Common.Data;

namespace Gallery.Pages;

/// <summary>Signs on closed land: for bird points, for carvings, for sale, ready to open; and the arrows that lead there. Each stays in the middle for four seconds.</summary>
sealed class Signs : Page
{
    static readonly int[] _opened = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], _shown = [13, 60, 14, 11, 4];

    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "gallery-signs"));
        // Else a lesson about it would cover the signs.
        PlacePage.OfferTrip(IngameActivityHelper.ToLevelId(IngameActivityType.Madagascar)).Forget();
        return Words.Layers([new Settled(), new FieldHost(), new Guide()]);
    }

    sealed class Guide : Component
    {
        protected override void OnCreated() => Object.Survives = true;

        protected override void OnStarted() => Run(Lead());

        static IEnumerator<Wait> Lead()
        {
            yield return Wait.Until(() => FieldHost.IsPlayable);
            yield return Wait.Seconds(.5f);
            UIManager.Instance.UiFilter.AddCreateFilter(new UiWindowFilterSkipWindows(typeof(QuestGettingWindow)));
            var clouds = CampCloudsModule.Instance!;
            foreach (var zone in _opened) clouds.GetGroup(zone)?.ApplyTransition<CloudGroupTransitToOpened>();
            PlayerProfile.Instance.ShopModel.ActiveOffers.Add(new() { ShopItemId = 85 });
            PlayerProfile.Instance.CampModel.AddCollectedAreaActor(ActorStaticType.MAD_Small_totem_bird, 1);
            clouds.BirdPointModel.BirdPoints = 150;
            clouds.UpdateUnlockStatusTileGroups();
            for (var i = 0; ; i = (i + 1) % _shown.Length)
            {
                if (clouds.GetGroup(_shown[i]) is { } zone) Scene.First<CameraBehaviour>()!.FocusAtPosition(zone.GroupCenterPosition, .5f, 0);
                yield return Wait.Seconds(4);
            }
        }
    }
}
