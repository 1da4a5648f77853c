using Minigames.Scripts;
using Minigames.Scripts.ExtraRewards;
using MiniGames.Api;
using MiniGames.Api.Models;
using Qel.Vo;

namespace WheelOfFortune;

/// <summary>The wheel and its pin. The prizes stay upright while it turns.</summary>
public sealed class WheelView : Component
{
    internal const int Sectors = 10;
    const float Diameter = 460, ItemPlace = 142, ItemSize = 78, AnglePerItem = 360 / Sectors, MinAngleRotate = 1080, PegSeconds = .05f, LightSeconds = .12f;

    // Two pictures that alternate during a spin, so that the lamps blink.
    static readonly Sprite _dark = Art.ui_wheel.In("#still{display:none}"), _lit = _dark.In(".lamp{fill:#FFF7B8}.lit{fill:#FFBF2F}");

    readonly SceneObject _wheel, _arrow;
    readonly Picture _disc = Disc(_dark);
    readonly ItemOnWheelView[] _itemsOnWheel = [.. Enumerable.Range(0, Sectors).Select(_ => new ItemOnWheelView(ItemSize))];
    int _pegs;
    double _lastPeg;

    internal WheelView(ChestInfoView info)
    {
        Build(Layers([
            Disc(Art.ui_wheel),
            _wheel = Layers([_disc, .. _itemsOnWheel.Select(Place)]),
            Icon(Art.ui_wheel_hub, 74).At(Centre),
            _arrow = Icon(Art.ui_wheel_pin, 72).At(Top, 0, -24),
        ]).Size(Diameter, Diameter));
        foreach (var item in _itemsOnWheel) item.Object.Get<Button>().Click += () => info.Show(item, item.Reward);
    }

    float Angle
    {
        get;
        set
        {
            field = value;
            _wheel.Angles = new(0, 0, value);
            foreach (var item in _itemsOnWheel) item.Object.Angles = new(0, 0, -value);
            if ((int)((value + AnglePerItem / 2) / AnglePerItem) is var pegs && pegs != _pegs) PassPeg(pegs);
        }
    }

    public void RedrawRewardsItems(IReadOnlyList<ResourceModel> rewards)
    {
        foreach (var (item, reward) in _itemsOnWheel.Zip(rewards)) item.Init(reward);
    }

    /// <summary>Turns the wheel at least three times, until the sector stands below the pin. In a series, each spin adds to the sector's counter.</summary>
    public Sequence Spin(int sector, float seconds, bool isCounted) => Turn(sector, seconds).Call(() =>
    {
        MinigameAudioManager.PlayAudio(MinigameIdentificators.WheelOfFortune, "FortuneSounds/item_stop_splash");
        _itemsOnWheel[sector].PlaySelectedAnim();
        if (isCounted) _itemsOnWheel[sector].AddCount();
    });

    /// <summary>Turns the wheel without winning anything.</summary>
    internal Sequence Turn(int sector, float seconds)
    {
        Angle %= 360;
        var target = MinAngleRotate + sector * AnglePerItem;
        return new Sequence(this).Unscaled()
            .Append(Tween.Value(this, () => Angle, angle => Angle = angle, target, seconds).Ease(Ease.OutQuart).OnStep(() => _disc.Sprite = Clock.RealSeconds % (LightSeconds * 2) < LightSeconds ? _dark : _lit))
            .Call(() => _disc.Sprite = _dark);
    }

    public void ResetItemsCounters()
    {
        foreach (var item in _itemsOnWheel) item.ResetCounter();
    }

    void PassPeg(int pegs)
    {
        _pegs = pegs;
        if (Clock.RealSeconds - _lastPeg < PegSeconds) return;
        _lastPeg = Clock.RealSeconds;
        MinigameAudioManager.PlayAudio(MinigameIdentificators.WheelOfFortune, "FortuneSounds/wheel_count_loop_oneshot");
        Tween.KillAll(_arrow);
        new Sequence(_arrow).Unscaled().Append(_arrow.TurnTo(new(0, 0, -25), .03f)).Append(_arrow.TurnTo(default, .1f));
    }

    // Leaves room for the shadow below the wheel. Touches pass, since the corners of a turned disc lie over the counter beside it.
    static Picture Disc(Sprite wheel) => Piece(new Picture { Sprite = wheel, LetsTouchesThrough = true }).At(Top).Size(Diameter, Diameter + 22);

    static SceneObject Place(ItemOnWheelView item, int sector)
    {
        var (sin, cos) = MathF.SinCos(sector * AnglePerItem * MathF.PI / 180);
        return item.Object.At(Centre, sin * ItemPlace, -cos * ItemPlace);
    }
}
