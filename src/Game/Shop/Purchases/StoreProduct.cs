namespace Qel.Vo;

/// <summary>A product as the store describes it.</summary>
public sealed record StoreProduct(string StoreSpecificId, string Receipt, decimal LocalizedPrice, string IsoCurrencyCode);
