namespace Qel.Vo;

partial class WinScreenWindow
{
    readonly ButtonWidget _resume = MainButton("[win_won_button]");
    readonly Text _title = Label("[win_won_title]", 36);
    readonly QuestTargetUI _goal = new(164);
    readonly UIListPool<QuestTargetUI> _severalGoals = new(() => new QuestTargetUI(132), Row(12, []));
    readonly UIListPool<SideQuestStar> _sideQuests = new(() => new SideQuestStar(), Row(34, []));
    readonly RewardWindowStarsHolder _starsHolder = new();
    readonly SceneObject _panel;

    public WinScreenWindow()
    {
        var (stage, group) = (new Stage(Art.chicken_2, Art.duck_2), new CanvasGroup());
        Particles[] confetti = [Piece(new Particles { Effect = ArtEffects.Confetti() }).At(BottomLeft, 40, 120).Hidden(), Piece(new Particles { Effect = ArtEffects.Confetti() }).At(BottomRight, 40, 120).Mirrored().Hidden()];
        Build(Layers([
            stage, .. confetti,
            Fitted(8, Column(14, [
                _starsHolder,
                _panel = Panel(_title, 480, PanelHeight, [
                    Row(0, [_goal, _severalGoals]).Height(172),
                    _sideQuests.Parent.Height(SideQuestStar.Size),
                    Layers([]).Grow(),
                    Alone(_resume.Size(304, 78)),
                ], isClosable: false),
            ]).Size(496, 690)).With(group),
        ]).With(new WinScreenWindowAnimation { _stage = stage, _rootCanvasGroop = group, _animatedItems = [_starsHolder, _panel, _resume], _particles = confetti, _goals = () => [_goal, .. _severalGoals.ActiveElements()] }));
    }
}
