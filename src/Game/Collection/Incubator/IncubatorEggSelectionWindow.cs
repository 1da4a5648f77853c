namespace Qel.Vo.UI;

/// <summary>Lets the player choose an egg from the field for the hatchery.</summary>
[Window("Ui/IncubatorEggSelectionWindow", WindowType.Popup, 0)]
public sealed partial class IncubatorEggSelectionWindow : Window
{
    const int InView = 4, Gap = 14, NarrowGap = 4;

    [Inject] internal IPlaygroundLayersContainer _layers = null!;
    IncubatorEggSelectionWindowCard? _selectedCard;

    IncubatorActor Incubator => ((IncubatorWindowArgs)Arguments!).Incubator;

    /// <summary>Eggs on the field that the player can use.</summary>
    public static IEnumerable<ActorStatic> EggsOf(IPlaygroundLayersContainer layers) =>
        layers.ActorsLayer.StaticActors.Where(actor => ActorsHelpers.IsEgg(actor.StaticData!.ObjectType) && actor.CurrentTileData is { IsAvailableToAction: true });

    public override void UpdateWindow()
    {
        var chosen = IsComingBack ? _selectedCard?.Type : null;
        // The rarest eggs come first.
        foreach (var eggs in EggsOf(_layers).GroupBy(egg => egg.StaticData!.ObjectType).OrderBy(eggs => eggs.Count()).ThenBy(eggs => eggs.Key))
        {
            var card = _cardsPool.GetNext();
            card.Chosen = SelectCard;
            card.Init(eggs.Key, eggs.First(), eggs.Count());
        }
        _cardsPool.DeactNonActive();
        var cards = _cardsPool.ActiveElements().ToList();
        // Narrows the gaps, so that the fifth card is partly visible.
        _cardsPool.Parent.Get<Stack>().Gap = cards.Count > InView ? NarrowGap : Gap;
        _selectedCard = null;
        if ((cards.Find(shown => shown.Type == chosen) ?? cards.FirstOrDefault()) is { } selected) SelectCard(selected);
        if (!IsComingBack) _scrollRect.Place = default;
    }

    /// <summary>Puts the chosen egg into the hatchery. A second press does nothing.</summary>
    public void Select()
    {
        if (_selectedCard?.Egg is not { } egg) return;
        _selectedCard = null;
        if (egg.IsAlive() && Incubator.IsAlive() && Incubator.IsEmpty) Incubator.SetEgg(egg);
        UIManager.Instance.Hide<IncubatorEggSelectionWindow>();
    }

    protected override void OnCreated()
    {
        _selectButton.Click += Select;
        _infoButton.Click += () => UIManager.Instance.Show<IncubatorWindowInfo>();
    }

    void SelectCard(IncubatorEggSelectionWindowCard card)
    {
        _selectedCard?.Deselect();
        _selectedCard = card;
        card.Select();
    }
}
