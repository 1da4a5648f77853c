using Gaming.ClientUtilities;

namespace Gaming.IdentityProvider.Client.V1;

/// <summary>How the identity service explains a refusal.</summary>
public sealed record ProblemDetails(string? title, string? clrType, string? actualValue, string? accessOrigin, List<string>? existingOrigins) : IProblem;
