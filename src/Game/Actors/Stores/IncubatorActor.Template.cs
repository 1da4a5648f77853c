namespace Qel.Vo;

partial class IncubatorActor
{
    const string NoEgg = "#egg{display:none}";

    internal IncubatorActor()
    {
        _popupState = new();
        _popup = new();
        var popup = OverField(_popupState.With(_popup));
        // Drawn above the clouds, since new land can be used while its clouds are still leaving.
        popup.Layer = SortingLayers.Drag;
        Build(StaticTemplate(this, [popup.Put(0, -190)], new ContentVisual { Rules = GetLook }));
        Object.Attach(new OnTapIncubator());
    }

    /// <summary>The picture of the hatchery with its current egg.</summary>
    internal Sprite Filled(Sprite picture) => picture.In(GetLook());

    // The hatchery's picture has one egg shape, which gets the colours of the real egg.
    string GetLook() => IsEmpty ? NoEgg : ActorsStorage.Instance.GetStorageData(IncubatorData.EggType)?.GetIcon()?.Palette ?? "";
}
