using Engine;
using Qel.Vo.Common.Data;

namespace Gallery;

/// <summary>Gifts, greetings and first lessons stay away from the page.</summary>
sealed class Settled : Component
{
    protected override void OnCreated() => Object.Survives = true;

    protected override void OnStarted() => Run(Settle());

    static IEnumerator<Wait> Settle()
    {
        yield return Wait.Until(() => PlayerProfile.IsConfigurated);
        PlacePage.Settle(PlayerProfile.Instance);
    }
}
