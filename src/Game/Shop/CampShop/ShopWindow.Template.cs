using Qel.Vo.UI.RewardAnimation;
using ItemType = Qel.Vo.ShopItemConfig.ItemType;

namespace Qel.Vo;

partial class ShopWindow
{
    readonly ShopWindowTab _tradeTab = new(ItemType.daily, "[win_shop_tab_daily]", Art.plant_4), _lockedTab = new(ItemType.Undefined, "[win_shop_tab_daily]", Art.icon_lock);
    readonly ShopWindowTab[] _shopWindowTabs;
    readonly UIListPool<ShopWindowCard> _cardsPool = new(() => new ShopWindowCard(), Row(12, []));
    readonly WindowGlowAnimator _glowAnimator = new();
    readonly Scroll _scrollRect;
    readonly SceneObject _tradePopup;
    ShopWindowAdCard? _adCard;
    readonly Text _timerText = Heading("05:12:40");
    readonly ButtonWidget _crystalShopButton = PlusButton();
    readonly ResourceItem[] _purse = [Money(ResourceType.Coin, Art.icon_coin), Money(ResourceType.Stone, Art.icon_brick), Money(ResourceType.Crystal, Art.icon_crystal)];

    public ShopWindow()
    {
        _shopWindowTabs =
        [
            new(ItemType.eggs, "[win_shop_tab_eggs]", Art.nest),
            new(ItemType.chests, "[win_shop_tab_chests]", Art.chest),
            new(ItemType.buildings, "[win_shop_tab_buildings]", Art.birdhouse),
            _tradeTab,
            new(ItemType.IngameActivity, "[win_shop_tab_trip]", Art.icon_map),
        ];
        Build(Page("[hud_shop]", 950, 602, [
            Row(14, [.. _shopWindowTabs, _lockedTab]).Height(74),
            _scrollRect = Shelf(_cardsPool).Height(316),
            Row(18, [
                _tradePopup = Row(8, [Icon(Art.icon_clock), Line("[win_shop_timer]"), _timerText]),
                Layers([]).Grow(),
                .. _purse,
                _crystalShopButton,
            ]).Height(50),
        ], new ShopWindowAnimation { _infoPanel = _tradePopup }).With(_glowAnimator));
    }

    static ResourceItem Money(ResourceType type, Sprite icon)
    {
        var (picture, amount) = (Icon(icon, 40), Heading("0"));
        return new ResourceItem { _resourceType = type, _icon = picture, _text = amount }.Holding([Row(6, [picture, amount])]).With(new ResourceAnimationTarget(type, picture));
    }
}
