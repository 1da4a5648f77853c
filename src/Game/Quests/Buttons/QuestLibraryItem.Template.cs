namespace Qel.Vo;

partial class QuestLibraryItem
{
    const float Size = 88, ArrowSize = 28;

    readonly Picture _arrow = Picture(Art.ui_arrow).Size(20, 32), _border = Framed(Art.ui_slot_gold, 24).Fill();
    readonly ActorUI _actorUI = new();
    readonly Text _questionMark = Label("?", 36).At(Centre);
    readonly ButtonWidget _button;

    internal QuestLibraryItem() => Build(Row(8, [_arrow, _button = Touch([_border, _actorUI.Fill(12), _questionMark]).Size(Size, Size)]));
}
