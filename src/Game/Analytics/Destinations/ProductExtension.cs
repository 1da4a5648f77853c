using System.Text.Json;

namespace Qel.Vo.Tools;

public static class ProductExtension
{
    static readonly JsonSerializerOptions _anyCase = new() { PropertyNameCaseInsensitive = true };

    /// <summary>Reads the order number from the nested data of the receipt. When that fails, returns the transaction id.</summary>
    public static string GetOrderId(StoreProduct? product)
    {
        if (product == null) return "";
        if (Read<ProductData>(product.Receipt)?.Payload is { } payload && Read<JsonData>(payload)?.Json is { } json && Read<PayloadData>(json)?.OrderId is { } order) return order;
        // Leaves out the receipt, since it is worth money.
        Log.Warning($"can not get order id of {product.StoreSpecificId}");
        return product.TransactionId;
    }

    static T? Read<T>(string json) where T : class
    {
        try { return JsonSerializer.Deserialize<T>(json, _anyCase); }
        catch (JsonException) { return null; }
    }

    sealed record ProductData(string? Payload);

    sealed record JsonData(string? Json);

    sealed record PayloadData(string? OrderId);
}
