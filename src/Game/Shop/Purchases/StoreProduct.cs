namespace Qel.Vo;

/// <summary>A product of the store. Once it is paid, also the purchase.</summary>
public sealed record StoreProduct(string StoreSpecificId, string PriceString, decimal LocalizedPrice, string IsoCurrencyCode)
{
    /// <summary>A different id for each purchase.</summary>
    public string TransactionId { get; init; } = "";

    /// <summary>The proof of the purchase. It is worth money and must not be logged.</summary>
    public string Receipt { get; init; } = "";
}
