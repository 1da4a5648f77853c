/*
 * Builds the ad card from the widgets of a StoreAdButton, which is attached to the card and
 * updates them.
 */
namespace Qel.Vo.UI;

partial class AdStoreItemCard
{
    internal AdStoreItemCard() : base(row: null)
    {
        var ads = new StoreAdButton();
        BuildPack(Art.ui_slot, Water, Art.icon_video, Crystals(ads._amount), Layers([ads._button.Size(208, 50), ads._timer]));
        Object.Holding([ads._count.At(TopRight, 20, 24).Size(80, 24)]).With(ads);
    }
}
