namespace Qel.Vo;

public abstract class BaseAudioModule : Component
{
    public bool IsOn { get; private set; } = true;

    /// <summary>Applies the player's settings.</summary>
    public abstract void Configurate();

    public virtual void ToggleEnable(bool isOn) => IsOn = isOn;
}
