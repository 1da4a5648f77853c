namespace Qel.Vo;

/// <summary>Shows the icon of a type.</summary>
public sealed class ActorUIStateStatic : ActorUIStateBase
{
    Picture Image => ActorUI.Image;

    public override bool IsAbleToActive(Enum type) => type is ResourceType || Find(type) is { IsVisualValid: true };

    public override void LoadVisual(Enum type) => Show(type is ResourceType resource ? Icon(resource) : Find(type)?.GetIcon(), Find(type));

    public override async Task LoadVisualAsync(Enum type)
    {
        if (type is ResourceType || Find(type)?.GetIconAsync() is not { } loading)
        {
            LoadVisual(type);
            return;
        }
        var request = ActorUI.Request;
        var icon = await loading;
        if (request == ActorUI.Request) Show(icon, Find(type));
    }

    public override void Disable() => Image.Object.Active = false;

    public override void SetMaterial(Material material) => Image.Material = material;

    public override bool IsLoaded() => Image.Object.Active;

    void Show(Sprite? icon, ActorStorageData? look)
    {
        Image.Sprite = icon ?? default;
        Image.Object.Rect.Size = look is ActorStaticStorageData { HaveCustomSpriteSize: true } own ? own.CustomSpriteSize : new(float.NaN);
        Image.Object.Active = icon != null;
    }

    static ActorStorageData? Find(Enum type) => ActorsStorage.Instance.GetStorageData(type);

    static Sprite? Icon(ResourceType type) => Storage.UIStorage.Instance.GetStorageData(type);
}
