namespace Qel.Vo;

/// <summary>The trader's truck on its swimming ring, for players who may trade. The shop is shut until he has a wish.</summary>
public sealed class TradeWindowOpen : Component
{
    const float Sway = .05f, SwaySeconds = 1.7f;

    readonly Figure _truckSprite = new() { Sprite = Art.truck.In("#trader,#wares{display:none}"), Material = Daylight.Things, Object = { Name = "TruckVisual" } };

    public TradeWindowOpen() => Object.Add(_truckSprite);

    protected override void OnStarted()
    {
        _truckSprite.Object.Active = OnboardingController.IsTradeAvailable;
        _truckSprite.MoveTo(new(0, Sway, 0), SwaySeconds).Ease(Ease.InOutSine).Swing();
    }
}
