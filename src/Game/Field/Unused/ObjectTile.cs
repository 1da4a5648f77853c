namespace Qel.Vo;

/// <summary>A thing that can be placed in a map editor.</summary>
public sealed class ObjectTile(ActorStaticType objectType)
{
    public ActorStaticType ObjectType { get; } = objectType;

    public Sprite? Texture()
    {
        if (ActorsStorage.Instance.GetStorageData(ObjectType) is not { } data) return null;
        if (data.GetIcon() is { } icon) return icon;
        Log.Error($"tile object name = {ObjectType} does not have an image");
        return null;
    }
}
