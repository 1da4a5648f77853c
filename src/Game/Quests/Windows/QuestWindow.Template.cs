namespace Qel.Vo;

partial class QuestWindow
{
    readonly Text _title = Label("", 36), _questText = Heading("Get 3 × Poppy").Aligned(Left), _progressText = Label("1/3");
    readonly Text _rewardPrefix = Note("[win_quest_reward]").Aligned(Left), _rewardText = Heading("Star").Aligned(Left), _txtExperienceValue = Heading("27");
    readonly QuestTargetUI _questTargetUI = new();
    readonly Slider _progress = Bar(Art.ui_fill_leaf);
    readonly ActorUI _rewardActorUI = new();
    readonly SceneObject _rewardSpace, _experienceSpace;
    readonly QuestWindowStateDescription _descriptionState = new();
    readonly QuestWindowStateLibrary _libraryState = new();

    public QuestWindow() => Build(Popup(_title, 820, 478, [
        Row(28, [
            Portrait(0xFFDDE6, [_questTargetUI.Fill(14)]).Size(220, 224),
            Column(14, [
                _questText.Height(62),
                _progress.Holding([_progressText.Fill()]).Height(36),
                Row(16, [
                    _rewardSpace = Slot(_rewardActorUI),
                    Column(0, [_rewardPrefix, _rewardText]).Grow(),
                    _experienceSpace = Row(10, [Slot(Icon(Art.icon_exp, 56)), _txtExperienceValue]),
                ]).Height(88),
            ]).Grow(),
        ]).Height(224),
        Row(22, [
            Framed(Art.ui_sheet, 30, [_descriptionState, _libraryState]).Grow(),
            MainButton("[win_quest_button]").Size(244, 84).With(new CloseButton()),
        ]).Height(116),
    ]).Holding([_libraryState.Bubble]));

    static SceneObject Slot(IPart part) => Framed(Art.ui_slot_gold, 24, [part.Object.Fill(14)]).Size(84, 88);
}
