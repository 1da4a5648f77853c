using Gaming.ServiceModel.Authorization.Abstractions;
using Gaming.ServiceModel.ErrorFlow;

namespace Gaming.IdentityProvider.Contracts.V2;

public enum ErrorType { Unauthorized, NotFound, Conflict, Unknown }

public sealed record Error(ErrorType Type, string? Details)
{
    public static Error Unauthorized(string? details) => new(ErrorType.Unauthorized, details);

    public static Error NotFound(string? details = null) => new(ErrorType.NotFound, details ?? "Not found");

    public static Error Conflict(string? details) => new(ErrorType.Conflict, details);

    public static Error Unknown(string? details) => new(ErrorType.Unknown, details);
}

/// <summary>One page of a long list.</summary>
public sealed class PagingParameters
{
    public PagingParameters(int skip, int take)
    {
        if (skip < 0) throw new ArgumentOutOfRangeException(nameof(skip));
        if (take <= 0) throw new ArgumentOutOfRangeException(nameof(take));
        (Skip, Take) = (skip, take);
    }

    public int Skip { get; }

    public int Take { get; }

    /// <summary>Returns the parameters, or a text about what is wrong with them.</summary>
    public static ServiceResult<PagingParameters, string> Create(int? skip, int take)
    {
        var wrong = new List<string>();
        if (skip < 0) wrong.Add("'Skip' must not be negative.");
        if (take < 1) wrong.Add("'Take' must be positive.");
        return wrong.Count > 0 ? string.Join(" ", wrong) : new PagingParameters(skip ?? 0, take);
    }
}

public sealed record GetEventsOptions(IReadOnlyCollection<string> AggregationRootIds, IReadOnlyCollection<string> Types, PagingParameters PagingParameters);

public sealed record Role(string Name, IReadOnlyCollection<Permission> Permissions, bool IsDefault, bool IsContract);

public static class Constants
{
    public const string Issuer = "Gaming.IdentityProvider";
    public const string Audience = "Gaming";
    public const string Algorithm = "RS256";
}

/// <summary>Names of the user attributes that list what a caller owns.</summary>
public static class AttributeConstants
{
    public const string OwnedAttributes = "owned-attributes";
    public const string OwnedScopes = "owned-scopes";
}
