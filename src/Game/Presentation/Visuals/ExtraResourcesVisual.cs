namespace Qel.Vo;

/// <summary>What a full purse has left on the field, and how much it is.</summary>
public sealed class ExtraResourcesVisual : SpriteRendererActorVisual
{
    public required Text _text { get; init; }

    public override void LoadVisual(Enum objectType)
    {
        var data = (StaticExtraResourceItemData)CurrentActor.Data!;
        if (ActorsStorage.Instance.GetExtraResourcesStorageData(data.ResourceType)?.GetIcon() is { } pile) _visual!.Sprite = pile;
        _text.Content = data.Count.ToString(CultureInfo.InvariantCulture);
    }
}
