namespace Qel.Vo;

partial class IncubatorActor
{
    const string NoEgg = "#egg{display:none}";

    internal IncubatorActor()
    {
        _popupState = new();
        _popup = new();
        Build(StaticTemplate(this, [OverField(_popupState.With(_popup)).Put(0, -190)], new ContentVisual { Rules = () => IsEmpty ? NoEgg : ColoursOf(IncubatorData.EggType) }));
        Object.Attach(new OnTapIncubator());
    }

    // The egg in the straw wears the colours of the one that was put in.
    static string ColoursOf(ActorStaticType egg) =>
        ActorsStorage.Instance.GetStorageData(egg)?.GetIcon()?.Palette?.Replace(".shell{", ".cream{").Replace(".dots{", ".berry{") ?? "";
}
