namespace Qel.Vo;

/// <summary>Holds rewards won outside the camp. A tap unloads the newest reward; holding the trailer unloads one after the other.</summary>
public sealed partial class CampTrailer : Component, IHudTarget, ITouched
{
    const int FirstLevelWithLesson = 4, Much = 10;
    const float BubbleGrowSeconds = .3f, LeapHeight = 1.6f, FlightSeconds = .6f, SecondsToHold = .5f, SecondsBetween = .15f, ScaleDuration = .1f;

    /// <summary>Up to this level an arrow points to the trailer.</summary>
    internal const int LastLevelWithArrow = 6;

    static readonly Sprite _fullSprite = Art.trailer, _emptySprite = Art.trailer.In("#load{display:none}");

    internal GlobalEnums.OneShotSoundType tapAudioAction = GlobalEnums.OneShotSoundType.LevelRewardFly;
    internal Vector2 _scaleAmount = new(.95f, 1);
    [Inject] internal IPlaygroundLayersContainer _playgroundLayers = null!;
    [Inject] internal TutorialManager _tutorialManager = null!;
    [Inject] internal FieldHudContainer _hudContainer = null!;

    float _held;
    bool _isUnloaded;

    public Vector3 HudItemWorldPosition => _arrowHudPoint.WorldPosition;

    static UncollectedRewardsModel Rewards => PlayerProfile.Instance.CampModel.UnclaimedTrailerRewards;
    static int CurrentLevel => PlayerProfile.Instance.LevelsModel.CurrentLevel;
    ActorsLayer Actors => _playgroundLayers.ActorsLayer;
    GroundLayer Ground => _playgroundLayers.GroundLayer;

    internal static bool IsMuchLeft() => Rewards.Count > Much;

    public void ClickTrailer()
    {
        SpawnReward();
        UpdateSpriteState();
        tapAudioAction.Play();
        AnimateBounce(false);
    }

    public void UpdateSpriteState()
    {
        var isFull = Rewards.Count > 0;
        _spriteRenderer.Sprite = isFull ? _fullSprite : _emptySprite;
        (_bubble.Active, _lock.Active) = (isFull, isFull && !OnboardingController.IsTrailerRewardAvailable);
        _itemsCount.SetValue(Rewards.Count);
        if (isFull) TryShowArrow();
        else _hudContainer.ReturnHudsForTarget(this);
    }

    public void AnimateBounce(bool isPressed)
    {
        Tween.KillAll(Object);
        Object.ScaleTo(isPressed ? _scaleAmount.X : _scaleAmount.Y, ScaleDuration);
    }

    public void OnPointerDown(Touch touch)
    {
        (_held, _isUnloaded) = (0, false);
        if (!touch.BeganOnInterface) AnimateBounce(true);
    }

    public void OnPointerHeld(Touch touch)
    {
        if (touch.BeganOnInterface || Rewards.Count == 0 || !OnboardingController.IsTrailerRewardAvailable) return;
        _held += Clock.Delta;
        if (_held < SecondsToHold) return;
        (_held, _isUnloaded) = (_held - SecondsBetween, true);
        ClickTrailer();
    }

    public void OnPointerUp(Touch touch) => AnimateBounce(false);

    public void OnPointerLeft(Touch touch) => AnimateBounce(false);

    public void OnPointerClick(Touch touch)
    {
        if (touch.BeganOnInterface || _isUnloaded) return;
        if (OnboardingController.IsTrailerRewardAvailable)
        {
            ClickTrailer();
            if (IsMuchLeft()) _tutorialManager.TeachOnce(ContextTutors.CampTrailerFull);
        }
        else if (Rewards.Count > 0) TellWhenItOpens();
    }

    protected override void OnCreated() => this.On<CampModelEvent>(e =>
    {
        if (e.EventType == CampModelEvent.Type.RewardAdded) UpdateSpriteState();
    });

    protected override void OnDestroyed() => Tween.KillAll(Object);

    static void TellWhenItOpens() => UIManager.Instance.Show<InfoWidget>(new InfoWidget.InfoWidgetArg
    {
        Type = InfoWidget.AlertType.Alert, Text = LocalizationManager.Instance.Translate("[hint_trailer_closed]", OnboardingController.TrailerRequiredLevel),
    });

    void TryShowArrow()
    {
        var lessons = PlayerProfile.Instance.TutorialModel;
        if (lessons.IsOnboardingSkipped || !lessons.IsContextTutorDone(ContextTutors.OnboardingCampTrailer)) return;
        if (CurrentLevel > LastLevelWithArrow || _hudContainer.TargetHaveAnyHud(this)) return;
        var arrow = _hudContainer.GetHudWidget<HudArrow>();
        arrow.SetLabel("[ui_tap_tap_label]");
        arrow.Configurate(this);
    }

    void SpawnReward()
    {
        if (Rewards.Count == 0)
        {
            if (CurrentLevel >= FirstLevelWithLesson && !_tutorialManager.IsAnyTutorialNow) _tutorialManager.StartTutorial(ContextTutors.CampTrailerEmpty);
            return;
        }
        switch (Rewards.GetNextReward())
        {
            case null: Log.Error("Cur reward is null"); break;
            case DynamicItemData reward: ProcessDynamic(reward); break;
            case StaticItemData reward when Ground.GetFreeAliveTiles() is [var first, ..]: ProcessStatic(reward, first.position); break;
            case var reward: ProcessBubble(reward); break;
        }
    }

    // Birds fly, so they need no free tile.
    void ProcessDynamic(DynamicItemData reward)
    {
        reward.currentPosition = TovelMathUtils.GetRandomPointOnCircle(Object.WorldPosition);
        if (ActorConfigStorage.Instance.GetActorConfig(reward.ObjectType) is not DynamicActorConfig { Subtype: DynamicActorConfig.DynamicActorSubtype.Bird }) ProcessBubble(reward);
        else if (Actors.AddItemToGame(reward, SpawnCause.Undefined) is ActorDynamic bird) LetFlyOut(bird);
    }

    // The bird flies to the land and ignores touches until it arrives, so that the next tap hits the trailer.
    void LetFlyOut(ActorDynamic bird)
    {
        var land = Ground.GetTilesWithRule(tile => tile.IsHealed).ConvertAll(tile => Actors.CellConverter.CellToWorld(tile.position));
        if (land.Count == 0) return;
        var touched = bird.Object.FindBelow<Collider>();
        bird.IsOnSpawnLock = true;
        if (touched != null) touched.Enabled = false;
        var nearest = land.MinBy(place => Vector3.DistanceSquared(place, Object.WorldPosition));
        bird.DataDynamic!.currentPosition = nearest;
        bird.PositionFixRoutine.OnPositionFixed = () =>
        {
            bird.IsOnSpawnLock = false;
            if (touched != null) touched.Enabled = true;
        };
        bird.PositionFixRoutine.StartPositionFix(nearest, FlightSeconds);
    }

    void ProcessStatic(StaticItemData reward, Cell near)
    {
        List<Cell> free = [.. Ground.GetNearestFreeAliveTiles(near).Select(tile => tile.position)];
        if (!Ground.TryGetActorSpawnPos(reward.ObjectType, free, out reward.currentPosition)) ProcessBubble(reward);
        else if (Actors.AddItemToGame(reward, SpawnCause.Undefined) is ActorStatic thing) LetJumpOut(thing);
    }

    // The sparks of new objects are recreated after the landing, because they would appear far from the flying object.
    void LetJumpOut(ActorStatic thing)
    {
        // The next tap must hit the trailer, not the flying object.
        thing.SetColliderActive(false);
        thing.FixPos(Object.WorldPosition);
        thing.VisualRoot.JumpTo(thing.VisualRoot.Position, LeapHeight, Actor.ShiftTime);
        thing.PositionFixRoutine.OnPositionFixed = () =>
        {
            thing.SetColliderActive(true);
            thing.GetActorComponent<ActorSpawnScaleAnimation>()?.RunAnimation();
        };
        var sparks = thing.Object.FindBelow<ParticleDestroyer>();
        sparks?.Object.Destroy();
        var effect = VFXStorage.InstantiateVFX(VFXStorage.Instance.DailyItemEffect, thing);
        effect.Get<ParticleDestroyer>().DeactivateOnFinish(() =>
        {
            if (sparks != null && thing.IsAlive() && thing.Object.Scene is { IsClosing: false }) Actors.UnclaimedActorSpawnEffect(thing);
            effect.Destroy();
        });
    }

    void ProcessBubble(ActorItemData reward)
    {
        if (Actors.SpawnNewBubbleWithDrop(TovelMathUtils.GetRandomPointOnCircle(Object.WorldPosition), reward) is not { } bubble) return;
        bubble.Object.Scale = default;
        bubble.Object.ScaleTo(1, BubbleGrowSeconds);
    }
}
