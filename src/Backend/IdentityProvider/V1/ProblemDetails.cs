using Gaming.ClientUtilities;

namespace Gaming.IdentityProvider.Client.V1;

/// <summary>The service's explanation for a refused request.</summary>
public sealed record ProblemDetails(string? title, string? clrType, string? actualValue, string? accessOrigin, List<string>? existingOrigins) : IProblem;
