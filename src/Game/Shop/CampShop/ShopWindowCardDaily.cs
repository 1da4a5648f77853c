namespace Qel.Vo;

/// <summary>One of the day's goods, in a limited number. The last one is wrapped until the others are sold out.</summary>
public sealed partial class ShopWindowCardDaily : ShopWindowCardForSale
{
    const uint Sun = 0xFFEFB0, Grey = 0xE6DFD2;

    DailyTabItemsInfo? Slot => ShopItemConfig is { } row ? Shop.GetDailySlot(row) : null;

    public override void Enable(ShopItemConfig shopItemConfig)
    {
        base.Enable(shopItemConfig);
        var left = Slot?.Count ?? 0;
        var isWrapped = shopItemConfig.thread == ShopModel.DailySlots && !Shop.IsComplete();
        BuyButton.Object.Active = left > 0 && !isWrapped;
        _soldoutText.Object.Active = left == 0 && !isWrapped;
        _countText.Content = left > 0 && !isWrapped ? Localization.Translate("[count_left]", left) : "";
        _lockIcon.Object.Active = isWrapped;
        UpdateChecks(0, isWrapped);
        if (isWrapped) ShopWindowCard.Dress(Art.ui_slot, Grey, 0, Localization.Translate("[shop_locked_object_name]"), Localization.Translate("[shop_locked_object_description]"), "");
        else ShopWindowCard.Dress(Art.ui_slot, left > 0 ? Sun : Grey, left > 0 ? 1 : .5f, NameOf(shopItemConfig), left > 0 ? DescriptionOf(shopItemConfig) : "", LevelOf(shopItemConfig));
    }

    /// <summary>Shows which of the other daily goods are sold out.</summary>
    public void UpdateChecks(int count, bool isShow)
    {
        if (count is < 0 or > 3)
        {
            Log.Error($"Checks count should be between 0 and 3. Requested: {count}");
            return;
        }
        for (var i = 0; i < _checks.Length; i++)
        {
            _checksBG[i].Object.Active = isShow;
            _checks[i].Object.Active = isShow && Shop.DailyTabItems.ElementAtOrDefault(i) is not { IsComplete: false };
        }
    }

    protected override bool CanSell(ShopItemConfig row) => Slot is { Count: > 0 };

    protected override void OnSold(ShopItemConfig row) => Slot!.Count--;
}
