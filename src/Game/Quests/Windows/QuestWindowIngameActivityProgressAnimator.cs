namespace Qel.Vo;

/// <summary>During a trip, lets earned points fly to an icon that slides in for them.</summary>
public sealed class QuestWindowIngameActivityProgressAnimator : Component
{
    const float SlideSeconds = .4f, ArrivalSeconds = 1.75f, BounceSeconds = .3f, BounceScale = 1.3f, Side = 110;

    readonly Picture _icon = Icon(default, Side);
    readonly SceneObject _ingameActivityIcon, _ingameActivityEndPosition, _glowEffect;

    internal QuestWindowIngameActivityProgressAnimator() => Build(Layers([
        _ingameActivityEndPosition = Layers([]).At(TopRight, 36, 36).Size(Side, Side),
        _ingameActivityIcon = Layers([_glowEffect = new Particles { Effect = ArtEffects.Counted() }.At(Centre).Hidden(), _icon.At(Centre)]).At(TopRight, -Side * 2, 36).Size(Side, Side).Hidden(),
    ]));

    public void IngameActivityProgressActivate(OnQuestRewardWindowHide e)
    {
        if (GameLevelManager.GetCurrentIngameActivityItem() is not { } trip || e.ResourceType != IngameActivityHelper.GetIngameActivityProgressType(trip)) return;
        var (from, to) = (e.SpawnTransform.Rect.WorldArea.Centre, _ingameActivityEndPosition.Rect.WorldArea.Centre);
        _icon.Sprite = UIStorage.Instance.GetIngameActivityIcon(trip.ActivityType) ?? default;
        (_ingameActivityIcon.Active, _glowEffect.Active, e.SpawnTransform.Active) = (true, false, false);
        AnimationBuilder.Instance?.NewAnimationSequence().Append(AnimationBuilder.Instance.AnimateIngameActivityProgress(
            UIStorage.Instance.GetStorageData(e.ResourceType) ?? default, new(from, 0), new(to, 0), trip.ActivityType, (int)AnimationInfo.OrderSortingType.Front));
        Come();
    }

    protected override void OnCreated() => this.On<OnQuestRewardWindowHide>(IngameActivityProgressActivate);

    protected override void OnEnabled() => (_ingameActivityIcon.Active, _ingameActivityIcon.Position) = (false, default);

    void Come()
    {
        var there = _ingameActivityEndPosition.WorldPosition with { Y = float.NaN, Z = float.NaN };
        new Sequence(_ingameActivityIcon).Unscaled()
            .Append(_ingameActivityIcon.MoveToWorld(there, SlideSeconds))
            .Call(() => GlobalEnums.OneShotSoundType.LevelRewardFly.Play())
            .Call(ArrivalSeconds, () =>
            {
                GlobalEnums.OneShotSoundType.LevelRewardDrop.Play();
                _glowEffect.Active = true;
            })
            .Insert(ArrivalSeconds, _ingameActivityIcon.ScaleTo(BounceScale, BounceSeconds))
            .Append(_ingameActivityIcon.ScaleTo(1, BounceSeconds))
            .Append(_ingameActivityIcon.MoveTo(default, SlideSeconds));
    }
}
