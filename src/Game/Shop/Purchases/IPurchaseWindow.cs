namespace Qel.Vo;

/// <summary>A window that closes when what it sells was bought.</summary>
public interface IPurchaseWindow
{
    void AfterPurchaseCallback();
}
