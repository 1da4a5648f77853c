using static Qel.Vo.UI.YourPetsWindowConstants;

namespace Qel.Vo;

/// <summary>The card for one type in the book of birds: an egg for sale, or the player's birds or eggs with a button to merge them.</summary>
public sealed partial class YourPetsWindowCard : Component
{
    const string MergeKey = "[merge_window_merge_label]";
    const uint Water = 0xD0EFFA, Peach = 0xFFE1B8, Sun = 0xFFEFB0, Grey = 0xE6DFD2;

    /// <summary>The shop item that sells the egg.</summary>
    public ShopItemConfig? ShopItemConfig { get; private set; }
    public Enum ActorType { get; private set; } = default(ActorStaticType);
    public int MergeCount { get; private set; }

    /// <summary>True once the shop offers the egg.</summary>
    public bool Unlocked => ShopItemConfig is { } row && PlayerProfile.Instance.ShopModel.IsExists(row.shop_item_id);

    static LocalizationManager Localization => LocalizationManager.Instance;

    public void Sell(Enum actorType, ShopItemConfig row)
    {
        ShopItemConfig = row;
        Show(actorType, Water, Unlocked ? 1 : .5f, 0);
        _description.Content = Unlocked ? "" : $"{Localization.Translate("[win_birds_from_level]")} {row.level_to_unlock}";
        _lockIcon.Object.Active = !Unlocked;
        _buyButton.Object.Active = Unlocked;
        if (!Unlocked) return;
        _costText.ShowPrice(row.currency, row.TotalPrice);
        _icon.Sprite = UIStorage.Instance.GetStorageData(row.currency) ?? default;
    }

    /// <summary>With isBest the merge button is green.</summary>
    public void Configurate(Enum actorType, YourPetsWindowCardType type, int count, bool isBest)
    {
        ShopItemConfig = null;
        Show(actorType, count == 0 ? Grey : actorType is ActorStaticType ? Peach : Sun, count == 0 ? .5f : 1, count);
        MergeCount = type switch { YourPetsWindowCardType.Merge5 => BirdsCountFive, YourPetsWindowCardType.Merge3 => BirdsCountThree, _ => 0 };
        var button = isBest ? _greenButton : _blueButton;
        button.Object.Active = MergeCount > 0;
        _cardBg.Sprite = isBest ? Art.ui_card_best : Art.ui_slot;
        (isBest ? _textGreen : _textBlue).Content = Localization.Translate(MergeKey, MergeCount);
        if (MergeCount == 0 && ActorConfigStorage.Instance.GetActorConfig(actorType)!.IsHaveEvolve) _description.Content = Localization.Translate(actorType is ActorStaticType ? "[collect_more_for_merge]" : "[collect_more_birds_for_merge]");
    }

    /// <summary>Shows that a press was noticed but has bought nothing.</summary>
    internal void PointToPrice() => _costText.Spring();

    protected override void OnCreated()
    {
        _buyButton.Click += () => new YourPetsWindowCardBuyEvent(this).Invoke();
        _infoButton.Click += () => new YourPetsWindowCardInfoEvent(ActorType).Invoke();
        foreach (var button in (ButtonWidget[])[_blueButton, _greenButton])
            button.Click += () => new YourPetsWindowCardMergeEvent(MergeCount, ActorType is ActorStaticType, ActorType).Invoke();
    }

    void Show(Enum actorType, uint tint, float alpha, int count)
    {
        (ActorType, _cardBg.Sprite, _tint.Colour, _actorGroup.Alpha) = (actorType, Art.ui_slot, tint, alpha);
        _actorIcon.SetActorAsync(actorType, isStaticOnly: alpha < 1).Forget();
        _nameText.Content = ActorsHelpers.GetLocalizedName(actorType);
        _itemsCountText.Content = count > 0 ? $"x{count}" : "";
        _birdPointsContainer.Active = _infoButton.Interactable = actorType is ActorDynamicType;
        if (actorType is ActorDynamicType bird) _birdPointsText.Content = $"{BirdPointModel.PointsOf(bird) * Math.Max(count, 1)}";
        _description.Content = "";
        _lockIcon.Object.Active = _buyButton.Object.Active = _blueButton.Object.Active = _greenButton.Object.Active = false;
    }
}
