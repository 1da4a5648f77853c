using Engine;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Common.Data;

namespace Gallery.Pages;

/// <summary>Signs on closed land: for bird points, for carvings, for sale, ready to open; and the arrows that point there. Each stays in the middle for four seconds.</summary>
sealed class Signs : PlacePage
{
    static readonly int[] _opened = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], _shown = [13, 60, 14, 11, 4];

    // Offers the trip in advance, or its lesson would cover the signs.
    protected internal override void Prepare(PlayerProfile player) => OfferTrip(IngameActivityHelper.ToLevelId(IngameActivityType.Madagascar)).Forget();

    protected override async Task Play(SceneObject guide)
    {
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
            await Wait.Seconds(4);
        }
    }
}
