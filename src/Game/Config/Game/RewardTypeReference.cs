namespace Qel.Vo;

/// <summary>An object or a resource that a table refers to by name.</summary>
public sealed class RewardTypeReference
{
    readonly ActorStaticType _staticType;
    readonly ActorDynamicType _dynamicType;
    readonly ResourceType _resourceType;

    public RewardTypeReference(string text)
    {
        if (Enum.TryParse(text, out _staticType) || Enum.TryParse(text, out _dynamicType)) return;
        Enum.TryParse(text, out _resourceType);
    }

    public RewardTypeReference(ActorStaticType staticType, ActorDynamicType dynamicType, ResourceType resourceType) =>
        (_staticType, _dynamicType, _resourceType) = (staticType, dynamicType, resourceType);

    public bool IsValid() => _staticType != 0 || _dynamicType != 0 || _resourceType != 0;

    public Enum GetValue()
    {
        if (_staticType != 0) return _staticType;
        if (_dynamicType != 0) return _dynamicType;
        return _resourceType != 0 ? _resourceType : throw new InvalidOperationException("Reward Type value not set");
    }
}
