namespace Qel.Vo;

partial class YourPetsWindowCard
{
    readonly Picture _cardBg, _tint, _lockIcon = Icon(Art.icon_lock, 56), _icon = Icon(Art.icon_coin);
    readonly ActorUI _actorIcon = new();
    readonly CanvasGroup _actorGroup = new();
    readonly Text _nameText = Name("", 16), _itemsCountText = Label(""), _birdPointsText = Note("14"), _description = Note(""), _costText = Label("18"), _textBlue = Label("", 20), _textGreen = Label("", 20);
    readonly SceneObject _birdPointsContainer;
    readonly ButtonWidget _infoButton, _buyButton, _blueButton, _greenButton;

    /// <summary>The visible merge button: green for the best merge, blue for others, or null.</summary>
    internal Button? MergeButton => _greenButton.Object.Active ? _greenButton : _blueButton.Object.Active ? _blueButton : null;

    internal YourPetsWindowCard()
    {
        _buyButton = Button([_icon, _costText]);
        _blueButton = Button([_textBlue]);
        _greenButton = LeafButton([_textGreen]);
        Build(_cardBg = Framed(Art.ui_slot, 24, [
            _infoButton = Touch([_tint = Tint(0xFFFFFF, [
                _actorIcon.With(_actorGroup).At(Centre).Size(124, 112),
                _itemsCountText.At(BottomRight, 6, 2),
                _lockIcon.At(Centre),
            ]).Fill()]).At(Top, 0, 12).Size(136, 126),
            _nameText.At(Top, 0, 138).Size(134, 36),
            _birdPointsContainer = Row(4, [Icon(Art.icon_bird_points, 22), _birdPointsText]).At(Top, 0, 178).Size(136, 24),
            _description.At(Bottom, 0, 16).Size(136, 62),
            _buyButton.At(Bottom, 0, 16).Size(136, 54),
            _blueButton.At(Bottom, 0, 16).Size(136, 54),
            _greenButton.At(Bottom, 0, 16).Size(136, 54),
        ]).Size(160, 284));
    }
}
