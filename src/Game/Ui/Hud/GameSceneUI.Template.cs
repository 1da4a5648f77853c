namespace Qel.Vo;

partial class GameSceneUI
{
    // From there on there is experience to gain.
    const int ExperienceZone = 3;

    readonly XPRadialBar _experience = new();
    readonly ResourceCountersPanel _counters = new();
    readonly QuestButtonsContainer _questButtonsContainer = new();
    readonly CanvasGroup _topPanelCanvasGroup = new();
    readonly GameSceneUICamp _campState;
    readonly GameSceneUILevel _levelState;
    readonly GameSceneUIIngameActivity _ingameActivityState;

    public GameSceneUI()
    {
        SceneObject top, left, bottom, beforeGear = Space();
        var timer = new CountdownTimeItem();
        Build(Layers([
            left = Layers([_questButtonsContainer.At(TopLeft, 12, 118)]),
            bottom = Layers([new BottomInfoPanel()]),
            top = Layers([
                Row(0, [
                    _experience.At(TopLeft).With(new OnboardingUIConditionAreaUnlocked(ExperienceZone)),
                    Space(),
                    _counters.At(TopLeft, 0, 10),
                    beforeGear,
                    Leading<SettingsWindow, ButtonWidget>(SmallPlate(Art.icon_settings).At(TopLeft, 0, 6))?.With(new SettingsButton()),
                ]).Fill(8, 4, 14, 0),
                timer.At(Top, 16, 14).Hidden(),
            ]).With(_topPanelCanvasGroup),
        ]).With(
            new CanvasGroup(),
            _animation = new SideSlideAnimation { Items = [new(top, SideUIItem.Side.Top), new(left, SideUIItem.Side.Left), new(bottom, SideUIItem.Side.Bottom)] },
            _campState = new() { _stateObjects = [_experience, beforeGear, .. _counters.HomeCounters], _panelRectTransform = top },
            _levelState = new() { _countdownTimer = timer, _timerBar = timer },
            _ingameActivityState = new() { _stateObjects = [_experience, beforeGear, .. _counters.HomeCounters] }));
    }

    static SceneObject Space() => Layers([]).Grow();
}
