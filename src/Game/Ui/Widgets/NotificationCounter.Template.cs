namespace Qel.Vo;

partial class NotificationCounter
{
    readonly Text _counter = Label("2", 16);

    public NotificationCounter() => Build(Badge([_counter.Fill(2, 0, 2, 4)]));
}
