using ItemType = Qel.Vo.ShopItemConfig.ItemType;

namespace Qel.Vo;

/// <summary>One of the states of a shop card. Each shows the row in its own way.</summary>
public abstract class ShopWindowCardState : Component
{
    public ShopWindowCard ShopWindowCard { get; private set; } = null!;
    public ShopItemConfig? ShopItemConfig { get; private set; }

    protected static ShopModel Shop => PlayerProfile.Instance.ShopModel;
    protected static LocalizationManager Localization => LocalizationManager.Instance;

    public virtual void Configurate(ShopWindowCard shopWindowCard) => ShopWindowCard = shopWindowCard;

    public virtual void Enable(ShopItemConfig shopItemConfig)
    {
        ShopItemConfig = shopItemConfig;
        Object.Active = true;
    }

    public virtual void Disable() => Object.Active = false;

    public virtual void OnButtonClick() { }

    protected static string NameOf(ShopItemConfig row) => ActorsHelpers.GetLocalizedName(row.GetGoods());

    protected static string DescriptionOf(ShopItemConfig row) => row.GetGoods() is ActorStaticType type
        ? Localization.Translate(type.GetObjectDescription(), type.GetMoreInfo())
        : ActorsHelpers.GetLocalizedDescription(row.GetGoods());

    protected static string LevelOf(ShopItemConfig row) => row.item_type == ItemType.chests ? "" : ActorsHelpers.GetActorLevelString(row.GetGoods(), isFullLabel: true);
}
