namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Knows where each reward flies.</summary>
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

    /// <summary>Things that are worth money fly to its counter; those of trips share it with the camp's.</summary>
    public static Enum? ActorKeyToAnimationTargetKey(Enum? key) =>
        key is ActorStaticType && ResourcesModel.ConvertObjectTypeToResourceType(key) is var worth and not ResourceType.None ? worth : key;

    /// <summary>Shows a gain, unless it is about to fly to its counter and to be shown then.</summary>
    internal static void CountWhatDoesNotFly<T>(T counter) where T : Component, IAnimationCallbackReceiver
    {
        if (counter.Object.IsAwake) counter.Run(Next());
        else counter.UpdateValues();

        // Flights are made after the player has what they bring.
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

    // The newest that can be seen, or else the one that is seen when the window before it closes.
    static AnimationTarget GetTargetSafe<TKey, TTarget>(Dictionary<TKey, List<TTarget>> map, TKey key, AnimationTarget fallbackTarget) where TKey : notnull where TTarget : AnimationTarget =>
        map.GetValueOrDefault(key) is not { Count: > 0 } targets ? fallbackTarget : targets.FindLast(target => target.Object.IsAwake) ?? targets.MaxBy(PlaceInStack)!;

    static int PlaceInStack(AnimationTarget target) =>
        target.Object.FindUp<Window>() is { } window && UIManager.Instance.Stack.IsWindowExist(window, recursive: true, pending: false) ? window.Object.Index : -1;
}
