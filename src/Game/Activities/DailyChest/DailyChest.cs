namespace Qel.Vo;

/// <summary>Today's chest, shown until it is collected. A compass arrow points to it.</summary>
public sealed partial class DailyChest : Component, ITouched
{
    [Inject] internal IPlaygroundLayersContainer _layersContainer = null!;
    [Inject] internal GameplayHints _gameplayHints = null!;
    [Inject] internal ArrowCompassController _compassController = null!;

    /// <summary>Raised when the player collects the chest and a tile is free for it.</summary>
    public event Action? RewardGet;

    public void Initialize(ActorStaticType chestType)
    {
        UpdateStatus(false);
        ActorsStorage.Instance.GetStorageData(chestType)?.GetActorSpriteAsync(sprite => _chestSprite.Sprite = sprite);
    }

    public void UpdateStatus(bool isActive)
    {
        if (isActive && _compassController.RegisterTarget(Object, GlobalEnums.ArrowCompassType.undefined) is { } arrow)
            arrow.SetIco(UIStorage.Instance.CompassIco.GetValueOrDefault(GameLevelManager.GetInGameActivity()));
        Object.Active = isActive;
    }

    /// <summary>Lets the tutorial collect the chest, even when something covers it.</summary>
    public void OnTutorialGetReward() => ProcessRewardGet();

    public void OnPointerClick(Touch touch)
    {
        if (!touch.BeganOnInterface) ProcessRewardGet();
    }

    protected override void OnDisabled()
    {
        Tween.KillAll(_chestSprite.Object);
        _compassController.RemoveTarget(Object, GlobalEnums.ArrowCompassType.undefined);
    }

    void ProcessRewardGet()
    {
        if (!_layersContainer.GroundLayer.HasFreeAliveTiles())
        {
            _gameplayHints.ShowStylizedHint("[hint_need_more_space]", Object.WorldPosition, HintStyle.Red);
            return;
        }
        new OnDailyRewardGainEvent().Invoke();
        RewardGet?.Invoke();
    }
}
