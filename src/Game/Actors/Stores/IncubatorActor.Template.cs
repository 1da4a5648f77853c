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

    string GetLook() => IsEmpty ? NoEgg : ColoursOf(IncubatorData.EggType);

    // The egg in the straw wears the colours of the one that was put in.
    static string ColoursOf(ActorStaticType egg) =>
        ActorsStorage.Instance.GetStorageData(egg)?.GetIcon()?.Palette?.Replace(".shell{", ".cream{").Replace(".dots{", ".berry{") ?? "";
}
