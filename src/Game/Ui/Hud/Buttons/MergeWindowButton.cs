namespace Qel.Vo;

/// <summary>The button for the book of birds. Its badge shows how many types could be merged.</summary>
public sealed class MergeWindowButton : Component
{
    internal MergeWindowButton()
    {
        var notification = new NotificationCounter();
        Build(Plate(Art.duck_3, "[hud_birds]").Holding([notification.At(TopRight, -6, -8)])
            .With(new OpenWindowButtonCommand(), new ChangeNotificationButtonCommand { _notification = notification }));
    }
}
