namespace Qel.Vo;

partial class BirdCard
{
    readonly Picture _border, _check = Icon(Art.ui_check, 42);
    readonly ActorUI _actorImage = new();
    readonly Text _countText = Label("x3"), _nameText = Name("Chicken", 16), _birdpowerText = Note("12"), _staminaText = Note("5");
    readonly SceneObject _dynamicStateItems;
    readonly ButtonWidget _cardButton;

    internal BirdCard() => Build(_cardButton = Touch([
        _border = Framed(Art.ui_slot, 24, [
            Tint(0xFFEFB0, [_actorImage.At(Centre).Size(150, 130), _countText.At(BottomRight, 8, 4)]).At(Top, 0, 12).Size(180, 150),
            _nameText.At(Top, 0, 168).Size(180, 26),
            _dynamicStateItems = Row(4, [Icon(Art.icon_bird_points, 22), _birdpowerText, Layers([]).Width(10), Icon(Art.icon_energy, 22), _staminaText]).At(Top, 0, 196).Size(180, 24),
        ]).Fill(),
        _check.At(TopRight, -2, -6).Hidden(),
    ]).Size(204, 238));
}
