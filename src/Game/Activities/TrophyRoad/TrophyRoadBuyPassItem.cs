namespace Qel.Vo.UI;

/// <summary>Sells the golden ticket of a trip.</summary>
public sealed class TrophyRoadBuyPassItem : StoreItemBase
{
    readonly Action _onBought;

    internal TrophyRoadBuyPassItem(ShopItemConfig row, Action onBought) : base(row)
    {
        _onBought = onBought;
        _buyButton = Button([_price = Label("")]);
        Build(Framed(Art.ui_slot_gold, 24, [
            Icon(Art.icon_ticket, 84).At(Top, 0, 4),
            Line("[win_road_ticket]").At(Top, 0, 82).Size(210, 22),
            _buyButton.At(Bottom, 0, 14).Size(200, 50),
        ]).Fill());
    }

    protected override void ApplyDrop() => _onBought();
}
