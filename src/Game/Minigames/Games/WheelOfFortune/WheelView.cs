using MiniGames.Api.Models;
using Qel.Vo;

namespace WheelOfFortune;

/// <summary>The wheel and its pin. Whatever turns with it stays upright.</summary>
public sealed class WheelView : Component
{
    const float Diameter = 460, ItemPlace = 142, ItemSize = 78, AnglePerItem = 36, MinAngleRotate = 1080, PegSeconds = .05f;

    readonly SceneObject _wheel, _arrow;
    readonly SceneObject[] _itemsOnWheel;
    int _pegs;
    double _lastPeg;

    internal WheelView()
    {
        _itemsOnWheel = [.. Enumerable.Range(0, 10).Select(ItemAt)];
        Build(Layers([
            Disc(Art.ui_wheel),
            _wheel = Layers([Disc(Art.ui_wheel.In("#still{display:none}")), .. _itemsOnWheel]),
            Icon(Art.ui_wheel_hub, 74).At(Centre),
            _arrow = Icon(Art.ui_wheel_pin, 72).At(Top, 0, -24),
        ]).Size(Diameter, Diameter));
    }

    float Angle
    {
        get;
        set
        {
            field = value;
            _wheel.Angles = new(0, 0, value);
            foreach (var item in _itemsOnWheel) item.Angles = new(0, 0, -value);
            if ((int)((value + AnglePerItem / 2) / AnglePerItem) is var pegs && pegs != _pegs) PassPeg(pegs);
        }
    }

    public void RedrawRewardsItems(IReadOnlyList<ResourceModel> rewards)
    {
        foreach (var (i, item) in _itemsOnWheel.Index())
        {
            foreach (var old in item.Children.ToArray()) old.Destroy();
            if (i >= rewards.Count) continue;
            if (rewards[i].GetIcon() is { } icon) item.Add(Icon(icon, ItemSize).At(Centre));
            if (rewards[i].Count > 1) item.Add(Label($"×{rewards[i].Count}", 18).At(Bottom, 18, -6).Size(60, 24));
        }
    }

    /// <summary>At least three times round, until this sector stands below the pin.</summary>
    public Sequence Spin(int sector, float seconds)
    {
        Angle %= 360;
        var target = MinAngleRotate + sector * AnglePerItem;
        return new Sequence(this).Unscaled()
            .Append(Tween.Value(this, () => Angle, angle => Angle = angle, target, seconds).Ease(Ease.OutQuart))
            .Call(() => Celebrate(_itemsOnWheel[sector]));
    }

    void Celebrate(SceneObject item)
    {
        Minigames.Scripts.MinigameAudioManager.PlayAudio(MiniGames.Api.MinigameIdentificators.WheelOfFortune, "FortuneSounds/item_stop_splash");
        new Sequence(item).Unscaled().Append(item.ScaleTo(1.35f, .15f)).Append(item.ScaleTo(1, .25f).Ease(Ease.OutBack));
        var glowParticle = new Particles { Effect = ArtEffects.Claim() }.At(Centre);
        item.Add(glowParticle);
        glowParticle.Object.Destroy(afterSeconds: 1);
    }

    void PassPeg(int pegs)
    {
        _pegs = pegs;
        if (Clock.RealSeconds - _lastPeg < PegSeconds) return;
        _lastPeg = Clock.RealSeconds;
        Minigames.Scripts.MinigameAudioManager.PlayAudio(MiniGames.Api.MinigameIdentificators.WheelOfFortune, "FortuneSounds/wheel_count_loop_oneshot");
        Tween.KillAll(_arrow);
        new Sequence(_arrow).Unscaled().Append(_arrow.TurnTo(new(0, 0, -25), .03f)).Append(_arrow.TurnTo(default, .1f));
    }

    // Its shadow reaches below it.
    static Picture Disc(Sprite wheel) => Piece(new Picture { Sprite = wheel }).At(Top).Size(Diameter, Diameter + 22);

    static SceneObject ItemAt(int sector)
    {
        var (sin, cos) = MathF.SinCos(sector * AnglePerItem * MathF.PI / 180);
        return Layers([]).At(Centre, sin * ItemPlace, -cos * ItemPlace).Size(ItemSize, ItemSize);
    }
}
