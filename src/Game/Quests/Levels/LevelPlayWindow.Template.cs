namespace Qel.Vo;

partial class LevelPlayWindow
{
    readonly Text _levelName = Label("", 36), _goalText = Heading(""), _energyCost = Label("6", 36), _descriptionText = Note("");
    readonly LevelGoalPicture _levelGoal = new();
    internal readonly ButtonWidget _playLevelButton, _playFarmButton;
    readonly SceneObject _closeButton;
    readonly EnergyLoseAnimation _energyLoseAnimation = new();
    readonly ActorInfoPopupInWindow _bubble = new();

    public LevelPlayWindow()
    {
        SceneObject buttons;
        var (prizes, limit) = (new LevelPlayWindowLevelState(), new LevelPlayWindowChallangeState());
        Build(Popup(_levelName, 602, 584, [
            _levelGoal,
            _goalText,
            Layers([prizes._rewardRoot, limit._timeRoot]).Height(LevelRewardItem.Size),
            _descriptionText.Height(22),
            buttons = Row(14, [
                _playFarmButton = Button([Label("[win_level_camp]")]).Size(140, 66),
                _playLevelButton = MainButton("[win_level_play]", MainPrice(Art.icon_energy, _energyCost)).Size(334, 84),
            ]).Height(84),
        ]).Holding([_energyLoseAnimation, _bubble]).With(prizes, limit));
        _closeButton = Object.FindBelow<CloseButton>()!.Object;
        // After a won level, the window opens by itself.
        if (!GameLevelManager.IsCamp()) buttons.With(new FirstLook());
    }
}
