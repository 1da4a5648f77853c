namespace Qel.Vo;

partial class BottomInfoPanel
{
    readonly Text _nameLevelText = Heading("Rosebell").Aligned(Left), _descriptionText = Note("Merge three to make it bloom").Aligned(Left), _sellPrice = Label("12");
    readonly ActorUI _picture = new ActorUI().Size(92, 92);
    readonly PanelBirdsInfo _birdsInfo = new();
    readonly ButtonWidget _infoItemButton = RoundButton(Art.icon_info), _deleteButton = RoundButton(Art.icon_bin), _sellButton;
    readonly Picture _priceTag, _padlock = Icon(Art.icon_lock, 34), _coin = Icon(default, 26);
    readonly SceneObject _background;
    readonly CanvasGroup _group = new();
    readonly BottomPanelTextResizer _words = new();

    /// <summary>The icon of the current place's currency.</summary>
    internal static Sprite CoinHere => UIStorage.Instance.GetStorageData(Currency) ?? default;

    /// <summary>The visible part.</summary>
    internal SceneObject Strip => _background;

    static ResourceType Currency => GameLevelManager.GetInGameActivity().GetIngameActivityCurrency(ResourceType.Coin);

    internal BottomInfoPanel()
    {
        _sellButton = Button([Label("[hud_sell]"), _priceTag = Price(_coin, _sellPrice), _padlock]).Height(56);
        _sellButton.Object.Rect.LeastSize = new(196, 56);
        Build(Layers([
            _background = Strip([
                new SceneObject(new Stack { Gap = 10 }, [Column(2, [_nameLevelText, _descriptionText, _birdsInfo]).With(_words), _infoItemButton, _deleteButton, _sellButton]).Fill(106, 9, 18, 15),
                _picture.At(BottomLeft, 8, 10),
            ]).With(_group).At(Bottom, 0, BottomPanelTextResizer.FromEdge),
        ]).With(new FieldCover(_group)));
        (_words._strip, _words._bird, _words._name, _words._description) = (_background, _birdsInfo, _nameLevelText, _descriptionText);
    }
}
