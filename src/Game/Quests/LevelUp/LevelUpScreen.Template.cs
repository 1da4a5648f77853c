namespace Qel.Vo.UI;

partial class LevelUpScreen
{
    readonly Text _levelText = Label("8", 96);
    readonly UIListPool<LevelUpRewardItem> _rewards;
    readonly ButtonWidget _closeButton = MainButton("[win_level_up_button]");

    public LevelUpScreen()
    {
        var stage = new Stage(Art.chicken_4, Art.duck_4, fromMiddle: 364);
        var star = Icon(Art.icon_star, 260).Holding([_levelText.Size(160, 130).At(Centre, 0, 8)]);
        Particles[] fireworks = [Firework(-330, -150), Firework(330, -190), Firework(-250, 60), Firework(270, 40)];
        var confetti = Confetti(200, 0);
        var cards = Row(10, []);
        cards.Get<Stack>().Align = Centre;
        _rewards = new(() => new LevelUpRewardItem(), cards);
        var title = Label("[win_level_up_title]", 36);
        var panel = Panel(title, 480, 318, [cards.Height(118), Alone(_closeButton.Size(304, 78))], isClosable: false).With(new CanvasGroup());
        title.Object.Parent!.Rect.LeastSize = new(380, 84);
        Build(Layers([
            stage, .. fireworks,
            Fitted(8, Layers([star.At(Top), panel.At(Bottom), .. confetti]).Size(560, 608)),
        ]).With(_animation = new LevelUpScreenAnimation { _stage = stage, _title = star, _panel = panel, _fireworks = [.. fireworks, .. confetti] }));
    }

    static Particles Firework(float x, float y) => new Particles { Effect = ArtEffects.Firework() }.At(Centre, x, y).Hidden();
}
