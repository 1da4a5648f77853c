namespace Qel.Vo;

/// <summary>An event for the attribution service, identified by a token.</summary>
public sealed record AttributionEvent(string Token, IReadOnlyDictionary<string, string> Parameters)
{
    /// <summary>Whether the event is also shared with advertising partners.</summary>
    public bool IsForPartners { get; init; }

    public string TransactionId { get; init; } = "";
    public (decimal Amount, string Currency)? Paid { get; init; }
}
