namespace Qel.Vo.UI;

/// <summary>The picture of a type in a window.</summary>
public sealed partial class ActorUI : Component
{
    internal Picture _image = null!;

    public Task SetActorAsync(Enum type, bool isNativeSize)
    {
        if (ActorsStorage.Instance.GetStorageData(type)?.GetIcon() is { } icon) _image.Sprite = icon;
        return Task.CompletedTask;
    }
}
