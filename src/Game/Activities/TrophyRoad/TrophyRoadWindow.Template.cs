using Qel.Vo.UI;

namespace Qel.Vo;

partial class TrophyRoadWindow
{
    const float CardWidth = 152, CardHeight = 168, CardGap = 10, HeadWidth = 230, Width = 1140;

    readonly Text _title = Label("", 36), _progressText = Heading(""), _timerText = Heading("");
    readonly Picture _points = Icon(Art.icon_isle_points, 56), _host = Picture(Art.zuri).At(Left, 8, 0).Size(112, 130);
    readonly ButtonWidget _infoButton = RoundButton(Art.icon_info);
    readonly SceneObject _cards = Row(CardGap, []), _ticketPlace = Layers([]);
    readonly Scroll _scrollRect;

    public TrophyRoadWindow() => Build(Page(_title, Width, 580, [
        Row(12, [Counted(_points, _progressText), _infoButton, Layers([]).Grow(), Counted(Icon(Art.icon_clock, 56), _timerText)]).Height(56),
        Row(16, [
            Column(76, [
                Framed(Art.ui_slot, 24, [_host, Line("[win_road_free]").At(Right, 14, 0).Size(90, 24)]).Height(CardHeight),
                _ticketPlace.Height(CardHeight),
            ]).Width(HeadWidth),
            (_scrollRect = Scroll(_cards.Fill())).Grow(),
        ]).Height(2 * CardHeight + 76),
    ]));

    static SceneObject Counted(Picture icon, Text amount) => Layers([Pill(), amount.Fill(52, 6, 14, 10), icon.At(Left, -4, 2)]).Size(196, 56);

    static SceneObject Prize((Enum Type, int Count) reward, bool isFree, bool isTaken, bool isLocked, ButtonWidget? take)
    {
        var picture = new ActorUI().Size(104, 104);
        picture.SetActorAsync(reward.Type, false).Forget();
        var tint = isTaken ? 0xD9F0B4u : take != null ? 0xFFEFB0 : isFree ? 0xFFE3B8 : 0xE6DBFFu;
        var dim = new CanvasGroup { Alpha = isTaken || isLocked ? .5f : 1 };
        return Framed(take != null ? Art.ui_slot_gold : Art.ui_slot, 24, [
            Tint(tint, []).Fill(10, 10, 10, take != null ? 64 : 14),
            Layers([picture.At(Centre, 0, take != null ? -24 : 0), reward.Count > 1 ? Label($"×{reward.Count}", 18).At(BottomRight, 12, 14).Size(60, 24) : null]).With(dim),
            take?.At(Bottom, 0, 12).Size(128, 48),
            isTaken ? Icon(Art.ui_check, 42).At(TopRight, -6, -8) : isLocked ? Icon(Art.icon_lock, 40).At(TopRight, 4, 4) : null,
        ]).Height(CardHeight);
    }

    static SceneObject Number(int step, bool isReached) => Layers([
        Framed(isReached ? Art.ui_fill_leaf : Art.ui_trough, 12).At(Centre).Size(CardWidth + CardGap, 26),
        Piece(new Picture { Sprite = isReached ? Art.ui_medal : Art.ui_medal.In(".gold{--hi:#F3EBDD;--lt:#E3D7C4;--md:#D3C5AF;--dk:#B5A48C;--ink:#8A7863}") }).At(Centre).Size(56, 56),
        Label($"{step}").At(Centre, 0, -1).Size(56, 30),
    ]).Height(56);
}
