namespace Qel.Vo.UI;

partial class TrophyRoadRewardCard
{
    internal const float Height = 168;

    readonly Picture _frame, _tint = Tint(0xFFFFFF, []);
    readonly ActorUI _actorIcon = new ActorUI().Size(104, 104);
    readonly Text _itemCount = Label("x2", 20);
    readonly ButtonWidget _takeButton = LeafButton("[win_road_take]"), _prize;
    readonly SceneObject _completeCheck = Icon(Art.ui_check, 42), _lockIcon = Icon(Art.icon_lock, 40);
    readonly CanvasGroup _group = new();
    readonly bool _isFree;

    internal TrophyRoadRewardCard(bool isFree)
    {
        _isFree = isFree;
        Build(_frame = Framed(Art.ui_slot, 24, [
            _tint,
            _prize = Touch([_actorIcon.At(Centre), _itemCount.At(BottomRight, 12, 14).Size(60, 26)]).Fill().With(_group),
            _takeButton.At(Bottom, 0, 12).Size(128, 48),
            _completeCheck.At(TopRight, 4, 4),
            _lockIcon.At(TopRight, 4, 4),
        ]).Height(Height));
    }
}
