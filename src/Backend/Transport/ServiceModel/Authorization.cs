/*
 * Defines the data and interfaces for authorising a call: an authorizer receives the operation,
 * its parameters and the principal as an OperationCall, and answers with an AuthorizationResult.
 */
using System.Security.Claims;
using Gaming.ServiceModel.Abstractions;

namespace Gaming.ServiceModel.Authorization.Abstractions;

public enum Area { Self, Any }

public sealed record Permission(string OperationId, Area? Area);

/// <summary>
/// The factories keep the rule that a refusal comes with a reason and an approval has none.
/// </summary>
public sealed record AuthorizationResult(bool IsAuthorized, string? Reason)
{
    public static AuthorizationResult Authorized() => new(true, null);

    public static AuthorizationResult Unauthorized(string reason) => new(false, reason);
}

public sealed record Parameter(string Name, object? Value);

/// <summary>
/// The record compares its parameter list by reference, not by content.
/// </summary>
public sealed record OperationCall(Operation Operation, IReadOnlyList<Parameter> Parameters, ClaimsPrincipal Principal);

public interface IOperationCallAuthorizer
{
    AuthorizationResult Authorize(OperationCall operationCall);
}

public interface IIdTokenAccessor
{
    string IdToken { get; set; }
}

public interface IOriginatorAccessor
{
    string Originator { get; set; }
}

public interface IAuthorizationContext
{
    bool SkipAuthorization { get; set; }
}
