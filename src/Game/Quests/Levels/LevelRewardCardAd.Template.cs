namespace Qel.Vo;

partial class LevelRewardCardAd
{
    readonly CanvasGroup _cardCanvasGroup = new(), _collectedMarkCanvasGroup = new() { Alpha = 0, Interactable = false, BlocksTouches = false }, _showAdButtonCanvasGroup = new();
    readonly Text _rewardAmount = Label("3", 22), _adText = Line("[win_rewards_video]"), _yours = RewardCard.Yours();
    readonly Picture _face = Framed(Art.ui_slot, 24);
    internal readonly CardGlow cardGlow = new();

    internal LevelRewardCardAd()
    {
        var words = new FilmWords("[win_offer_watch]", 24);
        var watch = Button(words.Parts).With(words);
        Build(Layers([
            _face.Fill(),
            Tint(0xE6DBFF, [Icon(Art.icon_crystal, 104).At(Centre), _rewardAmount.At(BottomRight, 10, 4)]).Size(148, 134).At(Top, 0, 8),
            _adText.Size(152, 22).At(Top, 0, 160),
            watch.Size(140, 50).At(Bottom, 0, 14).With(_showAdButtonCanvasGroup),
            _yours.At(Bottom, 0, 14),
            Icon(Art.ui_check, 46).At(TopRight, -8, -10).With(_collectedMarkCanvasGroup),
            cardGlow.Fill(),
        ]).Size(164, 280).With(_cardCanvasGroup));
        _showAdButton = watch;
    }
}
