using Qel.Vo.ItemsBuy;

namespace Qel.Vo;

/// <summary>One thing a day for a short film.</summary>
public sealed partial class ShopWindowAdCard : AdButtonBase
{
    public const string AdShopItemIdParam = "ad_camp_shop_shop_item_id";

    [Inject] internal IPlaygroundLayersContainer _playgroundLayersContainer = null!;
    [Inject] internal CameraBehaviour _cameraBehaviour = null!;

    /// <summary>Not taken yet today, and there is a film.</summary>
    internal static bool IsAvailable
    {
        get
        {
            TryUpdateDrop();
            return General is { IsAdDropTaken: false, AdDropObject: not ActorStaticType.Undefined } && AdController.IsOffered(AdViewType.CampShopCard);
        }
    }

    static GeneralModel General => PlayerProfile.Instance.GeneralModel;

    /// <summary>None if the tables name nothing that can be given.</summary>
    public static ActorStaticType GetAdDropObject() =>
        ShopConfigsStorage.Instance.GetItem(GeneralConfigStorage.Instance.GetGeneralParam(AdShopItemIdParam)) is { } row && DropConfigStorage.Instance.GetDropsByIdRaw(row.drop_id) is [var drop, ..]
            ? drop.StaticDrop
            : ActorStaticType.Undefined;

    /// <summary>Each day brings one, also if the last one was left.</summary>
    public static void TryUpdateDrop()
    {
        var day = PlayerProfile.Instance.StatisticsModel.PlayDay;
        if (General.LastPlayAdDay == day) return;
        (General.AdDropObject, General.LastPlayAdDay, General.IsAdDropTaken) = (GetAdDropObject(), day, false);
    }

    public void Configurate()
    {
        var type = General.AdDropObject;
        _itemIco.SetActorAsync(type, isStaticOnly: true).Forget();
        (_name.Content, _level.Content) = (ActorsHelpers.GetLocalizedName(type), ActorsHelpers.GetActorLevelString(type, isFullLabel: true));
        _description.Content = LocalizationManager.Instance.Translate(type.GetObjectDescription(), type.GetMoreInfo());
    }

    protected override void UpdateVisual()
    {
        if (!IsAvailable) Object.Active = false;
    }

    protected override void TakeReward()
    {
        if (General.IsAdDropTaken) return;
        var action = ShopItemBuyAction.CreateTabAction(ShopItemConfig.ItemType.daily_ad)!;
        action.Configurate(_playgroundLayersContainer, _cameraBehaviour, ShopItemBuyAction.GetRandomStart(_playgroundLayersContainer.GroundLayer));
        action.BuyItem();
        General.IsAdDropTaken = true;
        UIManager.Instance.Hide();
    }

    // What is given is no money.
    protected override void SendEvents() { }
}
