/*
 * Builds the card of a crystal pack, whose look depends on the sticker parameter of its shop row.
 */
namespace Qel.Vo.UI;

partial class PackStoreItemCard
{
    const string Popular = "popular", BestValue = "best_value";

    internal PackStoreItemCard(ShopItemConfig row, DropConfig drop, Sprite picture) : base(row)
    {
        _drop = drop;
        var sticker = row.Params.GetParam("sticker")?.StringValue;
        // Stays empty until OnUpdatePrice of the base class fills it.
        _price = Label("");
        _buyButton = sticker == Popular ? LeafButton([_price]) : Button([_price]);
        // "popular" changes frame, tint, button and flag. "best_value" adds only a flag and keeps
        // the plain look.
        BuildPack(sticker == Popular ? Art.ui_slot_gold : Art.ui_slot, sticker == Popular ? Sun : Plum, picture, Crystals(Label($"{drop.Value}")), _buyButton.Object, sticker switch
        {
            Popular => Sticker(Art.ui_flag, "[win_store_popular]"),
            BestValue => Sticker(PlumFlag, "[win_store_best]"),
            _ => null,
        });
    }
}
