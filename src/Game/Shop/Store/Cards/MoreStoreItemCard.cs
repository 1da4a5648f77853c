namespace Qel.Vo.UI;

/// <summary>Leads from the few packs beside an offer to all of them.</summary>
public sealed class MoreStoreItemCard : StoreItemCard
{
    internal MoreStoreItemCard(Action showAll) : base(row: null)
    {
        var button = QuietButton("[win_store_more]");
        button.Click += showAll;
        BuildPack(Art.ui_slot, Plum, Art.pack_6, amount: null, button.Object);
    }
}
