namespace Qel.Vo;

/// <summary>The state of a card that the player's level locks. At the right level a tap unlocks it.</summary>
public sealed partial class ShopWindowCardLocked : ShopWindowCardState
{
    const uint Grey = 0xE6DFD2, Sun = 0xFFEFB0;

    readonly GlobalEnums.OneShotSoundType _openNewSound = GlobalEnums.OneShotSoundType.ShopItemUnlock;

    public override void Enable(ShopItemConfig shopItemConfig)
    {
        base.Enable(shopItemConfig);
        var isReady = shopItemConfig.IsReadyToUnlock;
        // At the first visit the player's level is not shown yet, so the card says "soon" instead of the required one.
        var hasLevels = OnboardingController.IsExperienceAvailable;
        (_readyHeader.Object.Active, _requiredLevelBlock.Active, _cardButton.Interactable) = (isReady, !isReady && hasLevels, isReady);
        _cardButton.Get<ButtonAnim>().Enabled = isReady;
        _requiredLevel.Content = $"{shopItemConfig.level_to_unlock}";
        ShopWindowCard.Dress(isReady ? Art.ui_slot_gold : Art.ui_slot, isReady ? Sun : Grey, .5f, NameOf(shopItemConfig), isReady || hasLevels ? "" : Localization.Translate("[win_travel_soon]"), isReady ? "" : LevelOf(shopItemConfig));
        if (isReady) _pulse.Play();
        else _pulse.Stop();
    }

    public override void OnButtonClick()
    {
        if (!_readyHeader.Object.Active || ShopItemConfig is not { } row || Shop.GetShopModeItem(row.shop_item_id) is not { } record) return;
        _openNewSound.Play();
        record.Unlocked = true;
        new OnShopItemUnlocked().Invoke();
        ShopWindowCard.ShopWindow.UpdateWindow();
        ShopWindowCard.Pop();
    }

    protected override void OnCreated() => _cardButton.Click += OnButtonClick;
}
