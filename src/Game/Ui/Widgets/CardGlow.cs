namespace Qel.Vo.UI;

/// <summary>A glint that runs over a card.</summary>
public sealed partial class CardGlow : Component
{
    public void Play() { }
}
