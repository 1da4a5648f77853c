namespace Qel.Vo;

/// <summary>The icon of sound or music in the settings: coloured while it is on, grey while it is off.</summary>
public sealed class SoundButton : Component
{
    const uint Off = 0xE6DFD2;
    const float PopSeconds = .25f;

    readonly Picture background, musicOnIcon, musicOffIcon;
    readonly Colour musicOnBackground;
    readonly Func<bool> _isOn;

    internal SoundButton(Sprite picture, uint tint, Func<bool> isOn)
    {
        (musicOnBackground, _isOn) = (tint, isOn);
        (musicOnIcon, musicOffIcon) = (Icon(picture, 110), Icon(picture, 110).Hidden());
        (musicOffIcon.Material, musicOffIcon.Alpha) = (Material.Grey, .45f);
        Build(background = Tint(tint, [musicOnIcon, musicOffIcon]));
    }

    public void SpritesUpdate()
    {
        var isOn = _isOn();
        if (isOn && musicOffIcon.Object.Active) musicOnIcon.Object.Scale = new(.8f);
        background.Colour = isOn ? musicOnBackground : Off;
        (musicOnIcon.Object.Active, musicOffIcon.Object.Active) = (isOn, !isOn);
        musicOnIcon.ScaleTo(1, PopSeconds).Ease(Ease.OutBack).Unscaled();
    }
}
