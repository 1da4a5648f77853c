namespace Qel.Vo;

/// <summary>A product as the store describes it, and once it is paid, the purchase.</summary>
public sealed record StoreProduct(string StoreSpecificId, string PriceString, decimal LocalizedPrice, string IsoCurrencyCode)
{
    /// <summary>One for each purchase.</summary>
    public string TransactionId { get; init; } = "";

    /// <summary>Proves the purchase. It is worth money: nothing may log it.</summary>
    public string Receipt { get; init; } = "";
}
