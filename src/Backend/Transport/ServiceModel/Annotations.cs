/*
 * Declares the attributes with which contract interfaces describe ownership and access. They only
 * store their arguments and have no effect until code reads them by reflection.
 */
namespace Gaming.Contracts.Annotations;

/// <summary>Marks an interface as the contract of a service.</summary>
[AttributeUsage(AttributeTargets.Interface)]
public sealed class ContractAttribute : Attribute;

/// <summary>
/// Without arguments the list is empty, not null; the same holds for OwnedScopes.
/// </summary>
[AttributeUsage(AttributeTargets.Interface)]
public sealed class OwnedAttributesAttribute(params string[] ownedAttributes) : Attribute
{
    public IReadOnlyList<string> OwnedAttributes { get; } = ownedAttributes;
}

[AttributeUsage(AttributeTargets.Interface)]
public sealed class OwnedScopesAttribute(params string[] ownedScopes) : Attribute
{
    public IReadOnlyList<string> OwnedScopes { get; } = ownedScopes;
}

/// <summary>Marks a call that needs no token.</summary>
[AttributeUsage(AttributeTargets.Method | AttributeTargets.Interface)]
public sealed class AllowAnonymousAttribute : Attribute;

[AttributeUsage(AttributeTargets.Method)]
public sealed class NotAccessibleByDefaultAttribute : Attribute;

/// <summary>
/// May be repeated on one parameter or property. The scope is optional, so readers must expect
/// null.
/// </summary>
[AttributeUsage(AttributeTargets.Parameter | AttributeTargets.Property, AllowMultiple = true)]
public sealed class ScopeAttribute(string? scope = null) : Attribute
{
    public string? Scope { get; } = scope;
}

/// <summary>
/// May be repeated like ScopeAttribute, but its argument is required.
/// </summary>
[AttributeUsage(AttributeTargets.Parameter | AttributeTargets.Property, AllowMultiple = true)]
public sealed class AttributeAttribute(string attribute) : Attribute
{
    public string Attribute { get; } = attribute;
}
