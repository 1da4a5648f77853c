namespace Qel.Vo.UI;

/// <summary>A mark between two steps of a progress bar. It lights up when the bar reaches it.</summary>
public sealed class DailyTradeWindowSeparator : Component
{
    const float LightSeconds = .5f;

    readonly Picture _arriveEffect = Piece(new Picture { Sprite = Art.ui_glow, Alpha = 0 }).Size(70, 70).At(Centre);

    internal DailyTradeWindowSeparator() => Build(Layers([Piece(new Picture { Sprite = Art.plain, Slice = 1, Colour = 0x512C22 }).Fill(), _arriveEffect]));

    public void PlayArriveEffect() => new Sequence(_arriveEffect).Append(_arriveEffect.FadeTo(1, LightSeconds / 4)).Append(_arriveEffect.FadeTo(0, LightSeconds)).Unscaled();

    /// <summary>Places the mark at a share of the bar, from 0 to 1.</summary>
    internal void StandAt(float share)
    {
        var rect = Object.At(Left).Size(4, 20).Rect;
        rect.AnchorMin = rect.AnchorMax = new(share, .5f);
        rect.Pivot = new(.5f);
    }

    protected override void OnEnabled() => _arriveEffect.Alpha = 0;
}
