namespace Qel.Vo;

/// <summary>An event under the name that the attribution service has given it.</summary>
public sealed record AttributionEvent(string Token, IReadOnlyDictionary<string, string> Parameters)
{
    /// <summary>Those who advertise the game get it too.</summary>
    public bool IsForPartners { get; init; }

    public string TransactionId { get; init; } = "";
    public (decimal Amount, string Currency)? Paid { get; init; }
}
