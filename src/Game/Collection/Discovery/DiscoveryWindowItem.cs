namespace Qel.Vo;

/// <summary>One type in the library: unknown, wrapped as a gift, or known with its description.</summary>
public sealed partial class DiscoveryWindowItem : Component
{
    public const int ItemsInRow = 6;

    const float Ghost = .2f;

    // Static, since opening a gift completes the animation of the previous one at once.
    static Sequence? _expSequence;

    DiscoveryWindow _discoveryWindow = null!;
    ActorInfoPopupInWindow _bubble = null!;
    ActorConfig _actorConfig = null!;

    public Enum ActorType => _actorConfig.ObjectTypeGeneric!;

    public bool IsUnclaimed => Record is { IsCollected: false };
    public bool IsKnown => Record is { IsCollected: true };

    ActorsOpenedDatabaseItem? Record => PlayerProfile.Instance.StatisticsModel.ActosDatabase.GetNotificationForItem(ActorType);

    public void Init(DiscoveryWindow window, ActorConfig actorConfig, int index, ActorInfoPopupInWindow infoPopup)
    {
        (_discoveryWindow, _actorConfig, _bubble) = (window, actorConfig, infoPopup);
        _bubble.AddItemRectTransforms([Object]);
        _actorUi.SetActorAsync(ActorType, isStaticOnly: true).Forget();
        _arrow.Object.Active = actorConfig.Merge_chain_id != 0 && index % ItemsInRow != 0;
        EnableRightState();
    }

    protected override void OnCreated() => _button.Click += OnClick;

    void EnableRightState()
    {
        var (isUnclaimed, isKnown) = (IsUnclaimed, IsKnown);
        _background.Sprite = isUnclaimed || (isKnown && _actorConfig.Golden_border) ? Art.ui_slot_gold : Art.ui_slot;
        _picture.Alpha = isUnclaimed ? 0 : isKnown ? 1 : Ghost;
        _questionMark.Object.Active = !isUnclaimed && !isKnown;
        _gift.Show(isUnclaimed);
        _nameText.Content = isUnclaimed ? LocalizationManager.Instance.Translate("[new_library_item]")
            : isKnown ? ActorsHelpers.GetLocalizedName(ActorType)
            : _actorConfig.Merge_chain_id == 0 ? "" : ActorsHelpers.GetActorLevelString(ActorType, isFullLabel: true);
    }

    void OnClick()
    {
        if (IsUnclaimed) _discoveryWindow.OpenGifts(this);
        else _bubble.Explain(Object, ActorType);
    }

    internal void Claim()
    {
        _bubble.Hide();
        _expSequence?.Complete();
        var place = Object.Rect.WorldArea.Centre;
        // Pays first, so that a gift that cannot be paid stays.
        if (_actorConfig.Discovery_drop != 0) ProcessClaim(DropConfigStorage.Instance.GetDrop(_actorConfig.Discovery_drop), place);
        Record!.IsCollected = true;
        _expSequence = PlayerProfile.Instance.ExperienceModel.AddExperienceAnimated(_actorConfig.experience_library, place, false);
        EnableRightState();
        Object.FindUp<DiscoveryWindowSection>()!.UpdateCount();
        _gift.Open(_picture.Object);
        GlobalEnums.OneShotSoundType.MergeObjects.Play();
        new DiscoveryRewardCollectedEvent().Invoke();
    }

    void ProcessClaim(DropConfig drop, Vector2 place)
    {
        var reward = new RewardDropParam(drop);
        var processor = _discoveryWindow.BuyProcessor.FindRewardDrop(reward);
        processor.ProcessDrop(reward);
        if (processor is RewardDropResources && AnimationBuilder.Instance is { } builder)
            builder.NewAnimationSequence().Append(builder.AnimateResource(new(_actorConfig.IngameActivityType.GetIngameActivityCurrency(drop.ResourceDrop), place)));
    }
}
