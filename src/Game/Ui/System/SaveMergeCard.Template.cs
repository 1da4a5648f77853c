namespace Qel.Vo;

partial class SaveMergeCard
{
    readonly Text _saveTime = Note(""), _title = Heading(""), _buttonText = Label(""), _recommendedText = Label(""), _flagText = Label("", 20);
    readonly SaveMergeStat _levelsStat = new(), _profileLevelStat = new(), _animalPowerStat = new();
    readonly ButtonWidget _button, _recommendedButton;
    readonly Picture _frame;
    readonly SceneObject _flag;

    internal SaveMergeCard(Sprite picture, uint tint) => Build(Layers([
        _frame = Framed(Art.ui_slot, 24, [
            Column(4, [
                Tint(tint, [Icon(picture, 126).At(Centre)]).Height(138),
                Layers([]).Height(4),
                _title.Height(30),
                _saveTime.Height(24),
                Even(4, [_levelsStat, _profileLevelStat, _animalPowerStat]).Height(88),
                Row(0, [_button = Button([_buttonText]).Size(300, 74), _recommendedButton = LeafButton([_recommendedText]).Size(300, 74).Hidden()]).Height(74),
            ]).Fill(12, 10, 12, 20),
        ]).Fill(),
        _flag = Flag([_flagText]).At(Top, 0, -18).Hidden(),
    ]));
}
