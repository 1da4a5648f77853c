/*
 * Models an operation as one of two kinds, with or without restrictions. JSON tells them apart by
 * the "type" member, which selects the class when reading.
 */
using System.Text.Json.Serialization;

namespace Gaming.ServiceModel.Abstractions;

/// <summary>
/// A new derived class must be listed here with its own discriminator, or serialising it fails.
/// </summary>
[JsonPolymorphic(TypeDiscriminatorPropertyName = "type")]
[JsonDerivedType(typeof(UnrestrictedOperation), UnrestrictedOperation.OperationType)]
[JsonDerivedType(typeof(RestrictedOperation), RestrictedOperation.OperationType)]
public abstract class Operation(string id, string name)
{
    public string Id { get; } = id;

    public string Name { get; } = name;

    /// <summary>
    /// The serialiser already writes the discriminator as "type", and this property would clash
    /// with it in camel case.
    /// </summary>
    [JsonIgnore]
    public abstract string Type { get; }
}

public sealed class UnrestrictedOperation(string id, string name) : Operation(id, name)
{
    public const string OperationType = "unrestricted";

    [JsonIgnore]
    public override string Type => OperationType;
}

/// <summary>
/// Parameter names must match the property names apart from case, because the serialiser fills the
/// properties through the constructor.
/// </summary>
public sealed class RestrictedOperation(string id, string name, bool isAccessibleByDefault, IReadOnlyDictionary<string, IReadOnlyCollection<Restriction>> restrictions) : Operation(id, name)
{
    public const string OperationType = "restricted";
    public const string PathSeparator = ".";

    [JsonIgnore]
    public override string Type => OperationType;

    public bool IsAccessibleByDefault { get; } = isAccessibleByDefault;

    /// <summary>Restrictions by the name of the parameter.</summary>
    public IReadOnlyDictionary<string, IReadOnlyCollection<Restriction>> Restrictions { get; } = restrictions;
}
