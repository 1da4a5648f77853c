namespace Qel.Vo;

public abstract class BaseAudioModule : Component
{
    public bool IsOn { get; private set; } = true;

    /// <summary>Takes over what the player has chosen.</summary>
    public abstract void Configurate();

    public virtual void ToggleEnable(bool isOn) => IsOn = isOn;
}
