namespace Qel.Vo.UI;

/// <summary>Opens the full list of packs when only a few are shown beside an offer.</summary>
public sealed class MoreStoreItemCard : StoreItemCard
{
    internal MoreStoreItemCard(Action showAll) : base(row: null)
    {
        var button = QuietButton("[win_store_more]");
        button.Click += showAll;
        BuildPack(Art.ui_slot, Plum, Art.pack_6, amount: null, button.Object);
    }
}
