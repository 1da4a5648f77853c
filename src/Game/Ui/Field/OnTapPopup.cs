namespace Qel.Vo;

/// <summary>What a tapped thing offers, beside it.</summary>
public sealed partial class OnTapPopup : Component
{
    public void Hide() { }
}
