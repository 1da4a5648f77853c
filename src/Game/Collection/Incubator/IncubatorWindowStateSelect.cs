namespace Qel.Vo.UI;

/// <summary>The page for an empty hatchery: an explanation and a button to choose an egg.</summary>
public sealed class IncubatorWindowStateSelect : IncubatorWindowStateBase
{
    const string DescriptionKey = "[incubator_empty_description]";

    readonly Text _descriptionText = Note("");
    internal readonly ButtonWidget _selectButton = MainButton("[win_hatchery_choose]");

    public IncubatorWindowStateSelect() => Build(Column(16, [
        Landscape([Icon(Art.egg, 120).At(Bottom, -120, 20), Icon(Art.ui_grow, 62).At(Centre, 0, 10), Icon(Art.chicken_1, 130).At(Bottom, 120, 16)]).Height(224),
        _descriptionText.Grow(),
        Alone(_selectButton.Size(350, 80)),
    ]).Hidden());

    public override void Enable(IncubatorWindow window)
    {
        base.Enable(window);
        _descriptionText.Content = LocalizationManager.Instance.Translate(DescriptionKey, TimeController.SecondsToComponentsString(Incubator.IncubatingTime));
    }

    protected override void OnCreated() => _selectButton.Click += OnClick;

    void OnClick()
    {
        if (IncubatorEggSelectionWindow.EggsOf(_window!.PlaygroundLayers).Any()) UIManager.Instance.Show<IncubatorEggSelectionWindow>(_window.CurrentArguments);
        else InfoWidget.Warn("[incubator_no_eggs]");
    }
}
