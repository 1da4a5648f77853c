namespace Gaming.PurchaseValidator.Contracts.V1;

public interface IPurchaseValidator
{
    Task<PurchaseValidationResult> ValidatePurchaseAsync(string? idToken, PurchaseInfo purchase);
}

public sealed record PurchaseValidationResult(bool IsValid, bool IsSandbox);

/// <summary>A purchase as reported by the store. The service defines the names and their order.</summary>
public sealed class PurchaseInfo(string receipt, string productId, decimal price, string currency, decimal usdPrice)
{
    public string Receipt { get; } = receipt;

    public string ProductId { get; } = productId;

    public decimal Price { get; } = price;

    public string Currency { get; } = currency;

    public decimal UsdPrice { get; } = usdPrice;

    public DateTimeOffset? Timestamp { get; set; }

    public string? Store { get; set; }

    public string? ClientVersion { get; set; }

    public string? ClientIp { get; set; }

    public string? ClientCity { get; set; }

    public string? ClientCountry { get; set; }

    public string? ClientCountryCode { get; set; }

    public string? ClientContinent { get; set; }

    public string? ClientContinentCode { get; set; }

    public string? PurchaseCountryCode { get; set; }

    public DateTimeOffset? FirstRun { get; set; }

    public string? AdCampaignId { get; set; }

    public bool? IsSandbox { get; set; }

    public bool? IsConsumed { get; set; }

    public bool? IsAcknowledged { get; set; }

    public int? Quantity { get; set; }
}

public sealed class UnknownStoreException(IEnumerable<string> existingStores, string? requestedStore) : ArgumentOutOfRangeException("store", requestedStore, null)
{
    public string? RequestedStore { get; } = requestedStore;

    public IReadOnlyList<string> ExistingStores { get; } = [.. existingStores];

    public override string Message => $"Store \"{RequestedStore}\" is not present. Existing stores: {string.Join(", ", ExistingStores)}";
}
