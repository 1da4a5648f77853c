namespace Qel.Vo;

/// <summary>A window that closes after a purchase.</summary>
public interface IPurchaseWindow
{
    void AfterPurchaseCallback();
}
