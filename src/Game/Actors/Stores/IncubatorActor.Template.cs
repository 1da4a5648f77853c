namespace Qel.Vo;

partial class IncubatorActor
{
    const string NoEgg = "#egg{display:none}";

    internal IncubatorActor()
    {
        _popupState = new();
        _popup = new();
        var popup = OverField(_popupState.With(_popup));
        // New land is ready while its clouds still leave.
        popup.Layer = SortingLayers.Drag;
        Build(StaticTemplate(this, [popup.Put(0, -190)], new ContentVisual { Rules = GetLook }));
        Object.Attach(new OnTapIncubator());
    }

    /// <summary>Its picture, with the egg that is in it.</summary>
    internal Sprite Filled(Sprite picture) => picture.In(GetLook());

    // The egg in it is drawn like all others, and wears the colours of the one that was put in.
    string GetLook() => IsEmpty ? NoEgg : ActorsStorage.Instance.GetStorageData(IncubatorData.EggType)?.GetIcon()?.Palette ?? "";
}
