namespace Qel.Vo;

partial class CampObjectRestoreTimer
{
    internal CampObjectRestoreTimer() => Build(ShownOverField(Column(0, [
        _title = Label("Next chest in", 15),
        _time = Label("5h 12m", 20),
    ]).Width(180)));
}
