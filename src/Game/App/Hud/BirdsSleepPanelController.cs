namespace Qel.Vo;

/// <summary>Says that all birds sleep, but not again and again.</summary>
public sealed partial class BirdsSleepPanelController
{
    public void TryShow() { }
}
