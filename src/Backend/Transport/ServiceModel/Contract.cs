/*
 * Describes services as data: a Service has contracts, and a Contract adds operations to the
 * identity and ownership held by ContractDefinition.
 */
namespace Gaming.ServiceModel.Abstractions;

/// <summary>
/// The collections are kept as passed, not copied, so a later change by the caller shows through
/// here.
/// </summary>
public class ContractDefinition(string id, string name, string version, IReadOnlyCollection<string> ownedAttributes, IReadOnlyCollection<string> ownedScopes)
{
    public string Id { get; } = id;

    public string Name { get; } = name;

    public string Version { get; } = version;

    public IReadOnlyCollection<string> OwnedAttributes { get; } = ownedAttributes;

    public IReadOnlyCollection<string> OwnedScopes { get; } = ownedScopes;
}

public sealed class Contract(string id, string name, string version, IReadOnlyCollection<string> ownedAttributes, IReadOnlyCollection<string> ownedScopes, IReadOnlyCollection<Operation> operations)
    : ContractDefinition(id, name, version, ownedAttributes, ownedScopes)
{
    public IReadOnlyCollection<Operation> Operations { get; } = operations;
}

/// <summary>
/// Equality compares the Contracts collection by reference, so equal content is not enough.
/// </summary>
public sealed record Service(string Name, IReadOnlyCollection<Contract> Contracts);

/// <summary>Represents a change to a resource.</summary>
public sealed record Patch<TResource>;
