/*
 * Builds the crystal store: a scroll area that stacks the offer grid and the card grid, with a
 * crystal counter over it. The field initialisers create the cards, and the constructor then puts
 * the ad card first, the packs next and the "more" card last.
 */
using Qel.Vo.UI.RewardAnimation;

namespace Qel.Vo;

partial class StoreWindow
{
    const float Gap = 14;

    static readonly Sprite[] _sprites = [Art.crystals_1, Art.crystals_2, Art.crystals_3, Art.pack_4, Art.chest_5, Art.pack_6, Art.star_8];

    readonly AdStoreItemCard _adCard = new();
    readonly MoreStoreItemCard _moreCard;
    /// <summary>
    /// Runs before the constructor body, so the shop and drop configs must be loaded before the
    /// window is created.
    /// </summary>
    readonly PackStoreItemCard[] _packs = [.. Packs()];
    readonly Grid _grid = new() { Gap = Gap, CentresLastRow = true }, _offerGrid = new() { Gap = Gap, CentresLastRow = true };
    readonly Stack _sides = new() { Gap = Gap };
    readonly SceneObject _offerPoolRoot;
    readonly Scroll _scrollRect;
    readonly CanvasGroup _locker = new();
    readonly ResourceAnimationTarget _purse;
    readonly WindowGlowAnimator _glowAnimator = new();

    public StoreWindow()
    {
        _moreCard = new(() => SetState(isCollapsed: false));
        // Extends to the edge of the paper, so that the next row is partly visible.
        _scrollRect = Scroll(new SceneObject(_sides, [
            _offerPoolRoot = new SceneObject(_offerGrid),
            new SceneObject(_grid, [_adCard.Object, .. _packs.Select(pack => pack.Object), _moreCard.Object]),
        ]).Fill(21, 12, 21, 20)).Fill(-21, -12, -21, -20);
        var crystals = new FakeCrystalCounter();
        // Ties the crystal resource to the counter's icon.
        _purse = new(ResourceType.Crystal, crystals.Icon);
        Build(Page("[win_store_title]", 1060, 622, [Layers([_scrollRect, crystals.With(_purse).At(TopLeft, 10, -36)]).Grow().With(_locker)], new StoreWindowAnimation { _window = this }).With(_glowAnimator));
    }

    static IEnumerable<PackStoreItemCard> Packs()
    {
        // Zip pairs rows and pictures by position and stops at the shorter list: with seven
        // pictures, an eighth row gets no card.
        foreach (var (row, picture) in (ShopConfigsStorage.Instance.GetItemsByType(ShopItemConfig.ItemType.pack) ?? []).Zip(_sprites))
        {
            // Only the first drop counts. A row without one, or whose first drop has no resource,
            // is logged and left out, but still uses up its picture.
            if (DropConfigStorage.Instance.GetDropsByIdRaw(row.DropId) is [{ ResourceDrop: not ResourceType.None } drop, ..]) yield return new(row, drop, picture);
            else Log.Error($"Error in content {row.StorePackage}");
        }
    }
}
