namespace Qel.Vo.UI;

partial class BirdhouseWindow
{
    const int bonusCount = 1;

    readonly Text _costText = Label("3", 36), _nameText = Heading("Big Duck"), _text = Note(""), _bonusText = Label("+1 free", 16);
    readonly ActorUI _house = new ActorUI().Size(150, 160), _bird = new ActorUI().Size(130, 130);
    readonly SceneObject _bonusFlag;
    readonly ButtonWidget _buyButton;
    readonly WakeUpAdsButton _adButton = new();

    public BirdhouseWindow()
    {
        _buyButton = MainButton("[win_birdhouse_wake]", MainPrice(Art.icon_crystal, _costText));
        _bonusFlag = Framed(Art.ui_flag, 12, [_bonusText.Fill(12, 2, 12, 8)]).Height(36).At(TopLeft, 18, -22);
        Build(Popup("[win_birdhouse_title]", 640, 504, [
            Landscape([_house.At(Bottom, -130, 14), _bird.At(Bottom, 40, 10), Label("z", 22).At(Centre, 106, -34), Label("Z", 36).At(Centre, 130, -62)]).Height(216),
            _nameText.Height(26),
            _text.Height(24),
            Layers([]).Height(6),
            Row(14, [Layers([_buyButton.Fill().With(new FirstLook()), _bonusFlag]).Height(78).Grow(), _adButton]).Height(78),
        ]));
    }
}
