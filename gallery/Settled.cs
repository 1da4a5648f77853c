using Engine;
using Qel.Vo.Common.Data;

namespace Gallery;

/// <summary>Gifts, greetings and first lessons stay away from the pages.</summary>
sealed class Settled : Component
{
    PlayerProfile? _player;

    protected override void OnCreated() => Object.Survives = true;

    protected override void OnStarted() => Run(Settle());

    // Each page may begin with a player of its own.
    IEnumerator<Wait> Settle()
    {
        while (true)
        {
            yield return Wait.Until(() => PlayerProfile.IsConfigurated && PlayerProfile.Instance != _player);
            PlacePage.Settle(_player = PlayerProfile.Instance);
        }
    }
}
