using System.Text.Json.Serialization;

namespace Gaming.ServiceModel.Abstractions;

[JsonPolymorphic(TypeDiscriminatorPropertyName = "type")]
[JsonDerivedType(typeof(ScopeRestriction), ScopeRestriction.RestrictionType)]
[JsonDerivedType(typeof(AttributeRestriction), AttributeRestriction.RestrictionType)]
public abstract class Restriction
{
    [JsonIgnore]
    public abstract string Type { get; }
}

public sealed class ScopeRestriction(string scope) : Restriction
{
    public const string RestrictionType = "scope";

    [JsonIgnore]
    public override string Type => RestrictionType;

    public string Scope { get; } = scope;
}

public sealed class AttributeRestriction(string attribute) : Restriction
{
    public const string RestrictionType = "attribute";

    [JsonIgnore]
    public override string Type => RestrictionType;

    public string Attribute { get; } = attribute;
}
