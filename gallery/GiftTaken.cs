using Engine;
using Qel.Vo.Common.Data;

namespace Gallery;

/// <summary>Today's gift was taken already, so that it does not lie over the page.</summary>
sealed class GiftTaken : Component
{
    protected override void OnCreated() => Object.Survives = true;

    protected override void OnStarted() => Run(Take());

    static IEnumerator<Wait> Take()
    {
        yield return Wait.Until(() => PlayerProfile.IsConfigurated);
        PlayerProfile.Instance.EnterRewardModel.SetClaimReward();
    }
}
