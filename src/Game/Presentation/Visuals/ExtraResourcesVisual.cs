namespace Qel.Vo;

/// <summary>Shows resources that did not fit into the purse, with their number.</summary>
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
