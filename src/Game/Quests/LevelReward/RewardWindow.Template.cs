namespace Qel.Vo.UI;

partial class RewardWindow
{
    readonly ButtonWidget _clickLocker = Touch([]).Fill().Hidden();
    readonly Text _boughtRewardsCountText = Note("").Aligned(Left);
    readonly ButtonWidget _continueButton = MainButton("[win_rewards_button]");
    readonly Scroll _scroll;
    readonly Stage _stage = new();
    readonly FakeCrystalCounter _fakeCrystalCounter = OnboardingController.IsCrystalBuyAvailableOnLevel ? new(166) : new();
    readonly UIListPool<RewardCard> _rewardCardsPool;
    readonly Picture[] _stars;
    readonly SceneObject _cards = Row(12, []), _continueRoot, _panel;
    readonly WindowGlowAnimator _glowAnimator = new();

    public RewardWindow()
    {
        _stars = [Star(92, -140, 50, 10), Star(120, 0, 4, 0), Star(92, 140, 50, -10)];
        _rewardCardsPool = new(() => new RewardCard(), _cards);
        Build(Layers([
            _stage,
            Fitted(8, _panel = Layers([.. _stars, Panel(Label("[win_rewards_title]", 36), 960, 498, [
                Layers([_scroll = Scroll(_cards.Fill(21, 32, 21, 8)).Fill(-21, -32, -21, -8)]).Height(280),
                Layers([
                    _boughtRewardsCountText.Size(260, 24).At(Left),
                    _continueRoot = Layers([_continueButton.Size(304, 78).At(Centre)]),
                    _fakeCrystalCounter.With(new ResourceAnimationTarget(ResourceType.Crystal, _fakeCrystalCounter.Icon)).At(Right),
                ]).Height(78),
            ], isClosable: false).At(Bottom)])),
            _clickLocker,
        ]).With(_glowAnimator, _animation = new RewardWindowAnimation { _stage = _stage, _panel = _panel, _window = this }));
    }

    static Picture Star(float size, float x, float y, float angle)
    {
        var star = Icon(Art.icon_star, size).At(Top, x, y);
        star.Object.Angles = new(0, 0, angle);
        return star;
    }
}
