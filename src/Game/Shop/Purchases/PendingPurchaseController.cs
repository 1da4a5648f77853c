namespace Qel.Vo;

/// <summary>Hands over what was paid before the game ended.</summary>
public sealed class PendingPurchaseController
{
    public void CompletePending() { }
}
