using Minigames.Api;
using Minigames.Scripts;
using Qel.Vo;
using Qel.Vo.UI.RewardAnimation;

namespace MiniGames.UI;

/// <summary>The player's crystals in the minigames window. A press opens the shop.</summary>
public sealed class DiamondsWidget : Component
{
    const float Width = 180, PulseSeconds = .25f;

    readonly Text _countText;

    internal DiamondsWidget()
    {
        var counter = new FakeCrystalCounter(Width);
        _countText = counter.Object.FindBelow<Text>()!;
        Build(Layers([counter]).Size(Width, 60));
        counter.With(new ResourceAnimationTarget(ResourceType.Crystal, counter.Icon));
        counter.Object.Find<Button>()?.Click += () => Api.CallbackBus.EventsDictionary[MiniGamesOrganizer.Instance!.CurrentMinigameId].OnDiamondsClickEvent();
    }

    static MinigameAbstractApi Api => ApiInstance.Instance.Api;

    protected override void OnCreated() => Api.OnCurrencyChanged += Pulse;

    protected override void OnDestroyed() => Api.OnCurrencyChanged -= Pulse;

    // Pulses twice while the number changes.
    void Pulse()
    {
        if (!Object.IsAwake) return;
        Tween.KillAll(_countText);
        var pulse = new Sequence(_countText).Unscaled();
        for (var i = 0; i < 2; i++) pulse.Append(_countText.ScaleTo(1.3f, PulseSeconds)).Append(_countText.ScaleTo(1, PulseSeconds));
    }
}
