namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Finds the target for each reward.</summary>
public static class AnimationTargets
{
    static readonly Dictionary<OffscreenTargetType, List<OffScreenAnimationTarget>> _offscreenTargets = [];
    static readonly Dictionary<ResourceType, List<ResourceAnimationTarget>> _resourceTargets = [];

    public static void RegisterAnimationTarget(AnimationTarget? target)
    {
        if (!target.IsAlive()) return;
        if (target is ResourceAnimationTarget counter) RegisterAnimationTargetSafe(counter.TargetResource, _resourceTargets, counter);
        else if (target is OffScreenAnimationTarget guest) RegisterAnimationTargetSafe(guest.Type, _offscreenTargets, guest);
    }

    public static void ReleaseAnimationTarget(AnimationTarget target)
    {
        if (target is ResourceAnimationTarget counter) ReleaseAnimationTarget(counter.TargetResource, counter, _resourceTargets);
        else if (target is OffScreenAnimationTarget guest) ReleaseAnimationTarget(guest.Type, guest, _offscreenTargets);
    }

    public static AnimationTarget GetTargetSafe(AnimationInfo animationInfo, AnimationTarget fallbackTarget) =>
        animationInfo.OffscreenTarget != OffscreenTargetType.Undefined ? GetTargetSafe(_offscreenTargets, animationInfo.OffscreenTarget, fallbackTarget)
        : ActorKeyToAnimationTargetKey(animationInfo.Resource) switch
        {
            ResourceType resource => GetTargetSafe(_resourceTargets, IngameActivityType.None.GetIngameActivityCurrency(resource), fallbackTarget),
            ActorStaticType or ActorDynamicType => GetTargetSafe(_offscreenTargets, OffscreenTargetType.Camp, fallbackTarget),
            _ => fallbackTarget,
        };

    /// <summary>Objects that are worth a resource fly to its counter. Resources of trips use the counters of the camp.</summary>
    public static Enum? ActorKeyToAnimationTargetKey(Enum? key) =>
        key is ActorStaticType && ResourcesModel.ConvertObjectTypeToResourceType(key) is var worth and not ResourceType.None ? worth : key;

    /// <summary>Updates a counter after a gain, unless a flight is about to do so.</summary>
    internal static void CountWhatDoesNotFly<T>(T counter) where T : Component, IAnimationCallbackReceiver
    {
        if (counter.Object.IsAwake) counter.Run(Next());
        else counter.UpdateValues();

        // Waits a frame, since flights are created after the player has received the reward.
        IEnumerator<Wait> Next()
        {
            yield return Wait.Frame;
            if (counter.Object.Find<AnimationTarget>() is not { Flights: > 0 }) counter.UpdateValues();
        }
    }

    static void RegisterAnimationTargetSafe<TKey, TTarget>(TKey key, Dictionary<TKey, List<TTarget>> map, TTarget target) where TKey : notnull
    {
        if (!map.TryGetValue(key, out var targets)) map[key] = targets = [];
        if (!targets.Contains(target)) targets.Add(target);
    }

    static void ReleaseAnimationTarget<TKey, TTarget>(TKey key, TTarget target, Dictionary<TKey, List<TTarget>> map) where TKey : notnull =>
        map.GetValueOrDefault(key)?.Remove(target);

    // Takes the newest visible target. If none is visible, takes the one in the topmost window, which appears next.
    static AnimationTarget GetTargetSafe<TKey, TTarget>(Dictionary<TKey, List<TTarget>> map, TKey key, AnimationTarget fallbackTarget) where TKey : notnull where TTarget : AnimationTarget =>
        map.GetValueOrDefault(key) is not { Count: > 0 } targets ? fallbackTarget : targets.FindLast(target => target.Object.IsAwake) ?? targets.MaxBy(PlaceInStack)!;

    static int PlaceInStack(AnimationTarget target) =>
        target.Object.FindUp<Window>() is { } window && UIManager.Instance.Stack.IsWindowExist(window, recursive: true, pending: false) ? window.Object.Index : -1;
}
