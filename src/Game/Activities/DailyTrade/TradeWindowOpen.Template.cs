namespace Qel.Vo;

partial class TradeWindowOpen
{
    static readonly Sprite _open = Art.truck, _shut = Art.truck.In("#trader,#wares{display:none}");

    readonly Figure _truckSprite = new() { Sprite = _shut, Material = Daylight.Things };
    readonly WorldCanvas _popup;
    readonly CampObjectRestoreTimer _restoreTimer;
    readonly ButtonWidget _openButton, _giveButton = LeafButton([Label("[win_trader_give]", 20)]), _claimButton = LeafButton([Label("[win_trader_claim]", 20)]);
    readonly ActorUI _actorIcon = new ActorUI().Size(54, 54);
    readonly Text _itemCounter = Name("0/3");
    readonly SceneObject _checkIcon = Icon(Art.ui_check, 34);
    readonly NotificationCounter _notificationCounter = new();

    internal TradeWindowOpen()
    {
        _openButton = Touch([
            Piece(new Picture { Sprite = Art.ui_bubble, Slice = 40 }).Fill(),
            Column(4, [Row(8, [_actorIcon, _itemCounter, _checkIcon]).Height(58), _giveButton.Height(48), _claimButton.Height(48)]).Fill(13, 8, 13, 18),
            BubbleTip(40, 16),
        ]).At(Bottom).Width(142);
        _giveButton.Holding([_notificationCounter.At(TopRight, -10, -8)]);
        Build(new SceneObject(null, [_truckSprite, _popup = OverField(_openButton).Put(0, -296), _restoreTimer = new CampObjectRestoreTimer().Put(0, -300).Hidden()]).With(new Collider()));
    }
}
