namespace Qel.Vo;

/// <summary>One step of a merge chain: unknown, wrapped as a gift, or known with its description.</summary>
public sealed partial class MergeLibraryItem : Component
{
    const uint Meadow = 0xD9F0B4, Sun = 0xFFEFB0, Grey = 0xE6DFD2;
    const float Ghost = .2f;

    /// <summary>True while the gift has not been opened.</summary>
    public bool IsReadyToUnlock => Record is { IsCollected: false };
    public ActorConfig? ObjectConfig { get; private set; }

    Enum ActorType => ObjectConfig!.ObjectTypeGeneric!;
    ActorsOpenedDatabaseItem? Record => PlayerProfile.Instance.StatisticsModel.ActosDatabase.GetNotificationForItem(ActorType);

    public void SetItem(ActorConfig config)
    {
        ObjectConfig = config;
        if (Record is { } record) record.IsClaimed = true;
        _actorIcon.SetActorAsync(ActorType, isStaticOnly: Record is not { IsCollected: true }).Forget();
        _levelText.Content = ActorsHelpers.GetActorLevelString(ActorType, isFullLabel: true);
        _arrowContainer.Object.Active = Object.Index > 0;
        UpdateState();
    }

    protected override void OnCreated() => _openButton.Click += OnCollectPressed;

    void UpdateState()
    {
        var (isGift, isKnown) = (IsReadyToUnlock, Record is { IsCollected: true });
        _card.Sprite = isGift ? Art.ui_card_best : Art.ui_slot;
        _tint.Colour = isGift ? Sun : isKnown ? Meadow : Grey;
        _picture.Alpha = isGift ? 0 : isKnown ? 1 : Ghost;
        (_lockedIcon.Object.Active, _openButton.Object.Active) = (!isGift && !isKnown, isGift);
        _unclaimedIcon.Show(isGift);
        _itemName.Content = isKnown ? ActorsHelpers.GetLocalizedName(ActorType) : isGift ? LocalizationManager.Instance.Translate("[new_library_item]") : "";
        _itemDescription.Content = isKnown ? ActorsHelpers.GetLocalizedDescription(ActorType) : "";
    }

    void OnCollectPressed()
    {
        if (!IsReadyToUnlock) return;
        Record!.IsCollected = true;
        UpdateState();
        _unclaimedIcon.Open(_actorIcon.Object);
        GlobalEnums.OneShotSoundType.MergeObjects.Play();
        PlayerProfile.Instance.ExperienceModel.AddExperienceAnimated(ObjectConfig!.experience_library, Object.Rect.WorldArea.Centre, true);
    }
}
