using MiniGames.Api.Models;
using Qel.Vo;
using static Minigames.Games.garden.Scripts.PlayableMapObjects;

namespace Minigames.Games.garden.Scripts;

/// <summary>A tile of the garden path. A press explains it.</summary>
public sealed class GardenSlot : Component
{
    const uint RoseInk = 0x70275E;
    const float DipSeconds = .07f;

    readonly Picture _frame;
    readonly SceneObject _content = Layers([]);
    readonly Text _amount = Label("", 18);
    readonly PlayableMapObjects _type;
    ResourceModel? _prize;

    internal GardenSlot(PlayableMapObjects type, Action press)
    {
        _type = type;
        _frame = Piece(new Picture { Sprite = Stone(type) });
        if (type != PlayableMapObjects.Reward) _content.Add(Sign(type).At(Centre, 0, -4));
        var button = Touch([_frame.Fill(), _content, _amount.At(Bottom, 14, 8).Size(56, 24)]);
        Build(button.Size(88, 92));
        button.Click += press;
    }

    public bool HasPrize => _prize != null;

    public void SetModel(ResourceModel prize)
    {
        _prize = prize;
        _content.ClearHierarchy();
        if (prize.GetIcon() is { } icon) _content.Add(Icon(icon, 62).At(Centre, 0, -4));
        ShowTimes(1);
    }

    /// <summary>Shows the prize multiplied by the coefficient.</summary>
    public void ShowTimes(int coefficient)
    {
        if (_prize == null) return;
        var count = _prize.Count * coefficient;
        _amount.Content = count > 1 ? $"×{count}" : "";
        _frame.Sprite = coefficient > 1 ? Stone(DoubleReward) : Stone(PlayableMapObjects.Reward);
    }

    /// <summary>Turns the arrow of a shortcut to where the path leads.</summary>
    public void PointTo(bool isRight)
    {
        if (_type == ExtraMove) _content.ScaleTo(new Vector3(isRight ? 1 : -1, 1, 1), .25f).Unscaled();
    }

    /// <summary>Dips the tile when the wren lands on it.</summary>
    public void Dip() => new Sequence(this).Unscaled().Append(this.ScaleTo(.93f, DipSeconds)).Append(this.ScaleTo(1, .2f).Ease(Ease.OutBack));

    static Sprite Stone(PlayableMapObjects type) => type switch
    {
        Start => Art.ui_step.In("berry"),
        ExtraMove => Art.ui_step.In("leaf"),
        DoubleReward => Art.ui_step.In("rose"),
        Reverse => Art.ui_step.In("plum"),
        ExtraDice => Art.ui_step.In("water"),
        ExtraGoldenDice => Art.ui_step.In("gold"),
        _ => Art.ui_step,
    };

    static SceneObject Sign(PlayableMapObjects type) => type switch
    {
        Start => Icon(Art.icon_home, 50).Object,
        ExtraMove => Icon(Art.ui_grow, 50).Object,
        DoubleReward => Label("×2", 36).Inked(RoseInk).Size(70, 50).Object,
        Reverse => Icon(Art.icon_turn, 52).Object,
        ExtraDice => Icon(Art.icon_dice, 50).Object,
        _ => Icon(Art.icon_dice_gold, 50).Object,
    };
}
