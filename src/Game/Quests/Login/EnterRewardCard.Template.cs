namespace Qel.Vo.UI;

partial class EnterRewardCard
{
    const uint Past = 0xD9F0B4, Now = 0xFFEFB0;

    readonly SceneObject _normalBg, _claimedBg, _todayBg, _check;
    readonly Text _title = Note("Day 1"), _counter = Label("x2").Aligned(Right);
    readonly ActorUI _actorUi = new();
    readonly CardGlow _glow = new();
    readonly CanvasGroup _pictureGroup = new();

    internal EnterRewardCard(float width, float height, uint tint)
    {
        var picture = MathF.Min(width - 56, height - 84);
        Build(Layers([
            _normalBg = Face(Art.ui_slot, tint),
            _claimedBg = Face(Art.ui_slot, Past).Hidden(),
            _todayBg = Face(Art.ui_slot_gold, Now).Hidden(),
            _actorUi.Size(picture, picture).At(Centre, 0, -20).With(_pictureGroup),
            _counter.At(BottomRight, 20, 52),
            _title.At(Bottom, 0, 16),
            _check = Icon(Art.ui_check, 44).At(TopRight, -6, -8).Hidden(),
        ]).Size(width, height).With(_glow, new CanvasGroup()));
    }

    static SceneObject Face(Sprite frame, uint tint) => Framed(frame, 24, [Tint(tint, []).Fill(12, 12, 12, 48)]).Fill();
}
