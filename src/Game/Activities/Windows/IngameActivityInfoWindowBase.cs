using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>A window that explains something about trips in three pictures.</summary>
public abstract class IngameActivityInfoWindowBase : Window
{
    readonly Picture _playEvent = Icon(Art.balloon, 130), _earnRewards = Icon(Art.balloon, 130), _openNewZone = Icon(Art.balloon, 130);
    readonly IngameActivityLogoLoader _logo = new();

    protected IngameActivityInfoWindowBase(string texts) => Build(Popup($"[{texts}_title]", 800, 500, [_logo, Even(16, [
        Explained(_playEvent, 0xD9F0B4, $"[{texts}_1]"),
        Explained(_earnRewards, 0xFFEFB0, $"[{texts}_2]"),
        Explained(_openNewZone, 0xE6DBFF, $"[{texts}_3]"),
    ]).Grow()]));

    public override void UpdateWindow()
    {
        var trip = ((IngameActivityInfoWindowArgs)Arguments!).IngameActivityType;
        _logo.LoadLogo(trip);
        (_playEvent.Sprite, _earnRewards.Sprite, _openNewZone.Sprite) = Pictures(trip.GetPictures());
    }

    protected abstract (Sprite First, Sprite Second, Sprite Third) Pictures(IngameActivityWindowInfo trip);
}
