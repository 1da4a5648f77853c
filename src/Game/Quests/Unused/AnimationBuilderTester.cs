namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Plays sample flights for developers.</summary>
public sealed class AnimationBuilderTester : Component
{
    const int Most = 4;

    internal ResourceType _resource = ResourceType.Coin;
    internal OffscreenTargetType _offscreenTarget = OffscreenTargetType.Trailer;
    AnimationBuilder _builder = null!;

    static int SomeAmount => Chance.Whole(1, Most + 1);

    public void AnimateExperience() => Play(_builder.AnimateExperience(ScreenHelper.ScreenCenter, false));

    public void AnimateResourceToOffscreenPosition() =>
        Play(_builder.AnimateResource(new(_resource) { OffscreenTarget = _offscreenTarget, Vfx = [VFXStorage.Instance.StarTrailFlyEffect] }));

    public void AnimationTest() => Play(_builder.AnimateResource(new(ActorStaticType.goose_egg1) { Amount = SomeAmount }));

    public void MultipleAnimationTest() => Play(_builder.AnimateResource(new(ActorStaticType.goose_egg1))).Append(_builder.AnimateResources(
    [
        new(ResourceType.Coin) { Amount = SomeAmount },
        new(ActorStaticType.goose_egg1) { Amount = SomeAmount, Delay = 1 },
        new(ResourceType.Stone) { Amount = SomeAmount, Delay = 2 },
    ]));

    public void CustomAnimationTestSingle() => Play(SomePoints());

    /// <summary>Plays several flights with short delays.</summary>
    public void CustomAnimationTestMultiple()
    {
        var (all, at) = (_builder.NewAnimationSequence(), .1f);
        for (var i = Chance.Whole(0, 10); i > 0; i--)
        {
            all.Insert(at, SomePoints());
            at += Chance.Between(.1f, .5f);
        }
    }

    protected override void OnCreated() => _builder = AnimationBuilder.Instance!;

    Sequence Play(Sequence flight) => _builder.NewAnimationSequence().Append(flight);

    Sequence SomePoints() => _builder.AnimateIngameActivityProgress(
        UIStorage.Instance.GetStorageData(ResourceType.Coin) ?? default, new(ScreenHelper.ScreenCenter, 0), default, IngameActivityType.Madagascar, (int)AnimationInfo.OrderSortingType.Front);
}
