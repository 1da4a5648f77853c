using MiniGames.Api;
using Minigames.Scripts;
using Qel.Vo;

namespace MiniGames.UI;

/// <summary>The player's crystals in the corner of a minigame. A press opens the shop.</summary>
public sealed class DiamondsWidget : Component
{
    const float Width = 180;

    internal DiamondsWidget(string gameId)
    {
        var counter = new FakeCrystalCounter(Width);
        Build(Layers([counter]).Size(Width, 60));
        counter.Object.Find<Button>()?.Click += () => ApiInstance.Instance.Api.CallbackBus.EventsDictionary[gameId].OnDiamondsClickEvent();
    }
}
