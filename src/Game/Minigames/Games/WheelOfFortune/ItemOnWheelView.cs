using Minigames.Scripts;
using MiniGames.Api.Models;
using Qel.Vo;

namespace WheelOfFortune;

/// <summary>A prize on the wheel, with a star or two when it is rare.</summary>
public sealed class ItemOnWheelView : Component
{
    readonly SceneObject _icon = Layers([]);
    readonly Picture[] _rareImages = [Icon(Art.icon_star, 28), Icon(Art.icon_star, 28)];
    readonly Text _counterRewardText = Label("", 18), _counterSelectText = Label("", 18);
    readonly Picture _counter;
    int _count;

    internal ItemOnWheelView(float size) => Build(Touch([
        _icon,
        Column(-4, [.. _rareImages]).At(Left, -8).Size(28, 52),
        _counterRewardText.At(Bottom, 14, -3).Size(60, 24),
        _counter = Badge([_counterSelectText.Fill()]).At(TopRight, 4, -4).Hidden(),
    ]).Size(size, size));

    internal ResourceModel? Reward { get; private set; }

    public void Init(ResourceModel reward)
    {
        Reward = reward;
        _icon.ClearHierarchy();
        if (reward.GetIcon() is { } icon) _icon.Add(Icon(icon, Object.Rect.Size.X).At(Centre));
        foreach (var (i, star) in _rareImages.Index()) star.Object.Active = i < reward.Rarity;
        _counterRewardText.Content = reward.Count > 1 ? $"×{reward.Count}" : "";
    }

    /// <summary>Shows that the prize was won once more in this series of spins.</summary>
    public void AddCount()
    {
        _counterSelectText.Content = $"{++_count}";
        _counter.Object.Active = true;
    }

    public void ResetCounter()
    {
        _count = 0;
        _counter.Object.Active = false;
    }

    public void PlaySelectedAnim()
    {
        new Sequence(this).Unscaled().Append(this.ScaleTo(1.35f, .15f)).Append(this.ScaleTo(1, .25f).Ease(Ease.OutBack));
        Object.Burst(ArtEffects.Claim());
    }
}
