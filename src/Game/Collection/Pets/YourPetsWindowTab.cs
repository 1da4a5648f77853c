namespace Qel.Vo;

/// <summary>The tab for one kind of bird, with its egg, its name and the sum of its points.</summary>
public partial class YourPetsWindowTab : Component, IComparable<YourPetsWindowTab>
{
    YourPetsWindowData _yourPetsWindowData = null!;

    public int ChainID => _yourPetsWindowData.ChainID;
    public IReadOnlyList<Enum> ChainActorsType => _yourPetsWindowData.ChainActorsType;

    /// <summary>Counted again each time the window is drawn anew.</summary>
    internal YourPetsTabInfo Info { get; private set; } = new([]);

    public int CompareTo(YourPetsWindowTab? other) => _yourPetsWindowData.TabID.CompareTo(other?._yourPetsWindowData.TabID);

    public void CreateItem(YourPetsWindowData yourPetsWindowData)
    {
        _yourPetsWindowData = yourPetsWindowData;
        _actorUiEgg.SetActorAsync(ChainActorsType[0], isStaticOnly: true).Forget();
    }

    /// <summary>Shows whether the tab is selected. A selected kind is no longer new.</summary>
    public void TabViewChanged(bool isSelected)
    {
        if (isSelected) _yourPetsWindowData.IsNew = false;
        _background.Sprite = isSelected ? Art.ui_tab_chosen : Art.ui_tab;
        (_tip.Object.Active, _newPanel.Object.Active) = (isSelected, _yourPetsWindowData.IsNew);
        _nameText.Content = LocalizationManager.Instance.Translate(ActorsHelpers.GetChainTranslateKey(ChainID));
        _birdpowerCount.Content = $"{Info.Birdpower}";
        _mergableIcon.SetValue(_yourPetsWindowData.IsNew ? 0 : Info.MergableCount);
    }

    internal void Count(IEnumerable<Actor> actors)
    {
        Info = new(ChainActorsType);
        foreach (var actor in actors) Info.Count(actor.Data!.CurType);
    }

    protected virtual void OnTap() => new YourPetsWindowTabTapEvent(this).Invoke();

    protected override void OnCreated()
    {
        _button.Click += OnTap;
        this.On<YourPetsWindowTabSelectedEvent>(e => Follow(e.YourPetsWindowTab, isSelected: true));
        this.On<YourPetsWindowTabUnselectedEvent>(e => Follow(e.YourPetsWindowTab, isSelected: false));
    }

    void Follow(YourPetsWindowTab tab, bool isSelected)
    {
        if (tab == this) TabViewChanged(isSelected);
    }
}
