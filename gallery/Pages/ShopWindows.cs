/*
 * Lists windows of the shop, the offers and the birds by name, each with the action that opens it.
 * The actions change the player first and show the window afterwards, because a window is filled
 * from the profile. Offer, FindPlants and the Show methods hold the preparations that several
 * entries share. They write to the one PlayerProfile, so what one entry adds is still there for
 * the next.
 */
using Engine;
using Nuvi.Sketch;
using Qel.Utils;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Data;
using Qel.Vo.UI;
using ItemType = Qel.Vo.ShopItemConfig.ItemType;

namespace Gallery.Pages;

/// <summary>The shop and the book of birds of an experienced player.</summary>
sealed class ShopWindows : WindowPage
{
    /// <summary>
    /// Ids of shop items, which Offer turns into active offers.
    /// </summary>
    const int Land = 85, Stamina = 88, Starter = 106, Builder = 107, Flock = 108;

    protected internal override IReadOnlyDictionary<string, Action> Shown { get; } = new Dictionary<string, Action>
    {
        ["eggs"] = () => ShowShop(ItemType.eggs),
        ["chests"] = () => ShowShop(ItemType.chests),
        ["houses"] = () => ShowShop(ItemType.buildings),
        ["today"] = () => ShowShop(ItemType.daily),
        ["library"] = ShowLibrary,
        ["gifts"] = async () =>
        {
            ShowLibrary();
            // Gives the window time to appear, as its items are searched for next.
            await Wait.RealSeconds(1);
            // Presses the first gift not yet claimed, and does nothing if there is none.
            // FindPlants leaves two plants uncollected for this.
            Scene.First<DiscoveryWindow>()!.Object.All<DiscoveryWindowItem>(asleepToo: false).Find(item => item.IsUnclaimed)?.Get<ButtonWidget>().Press();
        },
        ["crystals"] = () => ShowCrystals(Starter),
        ["packs"] = async () =>
        {
            ShowCrystals(Land, Starter);
            await Wait.RealSeconds(1);
            // Needs the open window, hence the second of waiting before it.
            UIManager.Instance.GetWindow<StoreWindow>().SetState(isCollapsed: false);
        },
        ["offer"] = () => ShowOffer(Builder),
        ["naps"] = () => ShowOffer(Flock),
        ["land"] = () => ShowOffer(Land),
        ["videos"] = () => ShowOffer(Stamina),
        ["chain"] = () =>
        {
            FindPlants();
            UIManager.Instance.Show<MergeLibraryWindow>(new MergeLibraryWindowArg(MergeLibraryWindowArg.OpenSource.NewItembutton, ActorStaticType.Plant_1));
        },
        ["gems"] = () => UIManager.Instance.Show<NotEnoughGemsWindow>(),
        ["birds"] = ShowBirds,
        ["flock"] = () => UIManager.Instance.Show<MergeWindow>(),
        ["grow"] = () => UIManager.Instance.Show<UpgradeBirdWindow>(new UpgradeBirdWindowArgs(ActorDynamicType.chicken1, 5, () => { })),
        ["grow3"] = () => UIManager.Instance.Show<UpgradeBirdWindow>(new UpgradeBirdWindowArgs(ActorStaticType.chicken_egg1, 3, () => { })),
        ["bird"] = () => UIManager.Instance.Show<AnimalInformationWindow>(new AnimalInformationWindowArgs(ActorDynamicType.chicken3)),
    };

    /// <summary>
    /// Replaces the active offers, so those of an entry shown earlier are gone. Land gets the
    /// timestamp that never runs out; the others end 80,000 after the present one.
    /// </summary>
    static void Offer(int[] offers)
    {
        PlayerProfile.Instance.CampModel.BirdPointModel.MaxBirdPower = 200;
        PlayerProfile.Instance.ShopModel.ActiveOffers = [.. offers.Select(id => new OfferShopItem { ShopItemId = id, ExpireTimestamp = id == Land ? OfferShopItem.InfiniteExpireTimestamp : TimeController.Timestamp + 80_000 })];
    }

    static void ShowCrystals(params int[] offers)
    {
        Offer(offers);
        UIManager.Instance.Show<StoreWindow>();
    }

    static void ShowOffer(int id)
    {
        // Starter goes along as a second offer beside the wanted one.
        Offer([id, Starter]);
        UIManager.Instance.Show<OfferWindow>(new OfferWindowArg(IsAutoShow: false) { ShopItemId = id, ShowOffersButton = true });
    }

    /// <summary>
    /// Returns nothing because the entries are plain actions; the caller goes on while this still
    /// waits for the window.
    /// </summary>
    static async void ShowShop(ItemType tab)
    {
        var player = PlayerProfile.Instance;
        player.CampModel.OpenedTileGroups.Add(4);
        player.CampModel.BirdPointModel.MaxBirdPower = 200;
        if (!player.LevelsModel.IsLevelDataExist(9)) player.LevelsModel.SetCompletedCount(8);
        // Confirms the level only for a player below 4, so opening another tab later doesn't do it
        // again or lower a higher level.
        if (player.ExperienceModel.CurLevel < 4) player.ExperienceModel.ConfirmLevelUp(4);
        (player.ResourcesModel[ResourceType.Coin], player.ResourcesModel[ResourceType.Stone], player.ResourcesModel[ResourceType.Crystal]) = (90, 30, 75);
        UIManager.Instance.Show<ShopWindow>();
        await Wait.Until(() => UIManager.Instance.IsWindowShown<ShopWindow>(), 5);
        // The tab can be pressed only once the window exists, which is why the wait comes first.
        UIManager.Instance.GetWindow<ShopWindow>().OnTabPressed(tab);
    }

    static void ShowLibrary()
    {
        PlayerProfile.Instance.CampModel.OpenedTileGroups.Add(3);
        FindPlants();
        UIManager.Instance.Show<DiscoveryWindow>();
    }

    static void FindPlants()
    {
        var finds = PlayerProfile.Instance.StatisticsModel.ActosDatabase;
        foreach (var type in (ActorStaticType[])[ActorStaticType.Plant_1, ActorStaticType.Plant_2, ActorStaticType.Plant_3, ActorStaticType.Plant_4]) finds.TryAddActor(type, SpawnCause.Undefined);
        // Marks all finds as collected except Plant_2 and Plant_4, which remain as gifts to claim.
        foreach (var known in finds.ItemOpenedNotifications.Where(find => find.StaticObjectType is not (ActorStaticType.Plant_2 or ActorStaticType.Plant_4))) known.IsCollected = true;
    }

    static void ShowBirds()
    {
        PlayerProfile.Instance.CampModel.OpenedTileGroups.Add(3);
        new OnboardingUIConditionUpdateEvent(false).Invoke();
        var field = FieldHost.Field;
        // Thirteen birds: five and three of the first two kinds, so that there are equal ones to
        // merge, and five single ones.
        ActorDynamicType[] birds = [.. Enumerable.Repeat(ActorDynamicType.chicken1, 5), .. Enumerable.Repeat(ActorDynamicType.chicken2, 3), ActorDynamicType.chicken3, ActorDynamicType.goose1, ActorDynamicType.duck1, ActorDynamicType.turkey1, ActorDynamicType.pheasant1];
        // Asks for the nearest free tile again for each bird and relies on there being one. The
        // birds are added to those already on the field.
        foreach (var bird in birds)
            field.ActorsLayer.SpawnNewDynamicActor(bird, field.ActorsLayer.CellConverter.CellToWorld(field.GroundLayer.GetNearestFreeAliveTile(default)!.position), false, false);
        // Opens the window by its button on the screen, as a player would, and needs that button
        // to be in the scene.
        Scene.First<OpenWindowButtonCommand>()!.Get<ButtonWidget>().Press();
    }
}
