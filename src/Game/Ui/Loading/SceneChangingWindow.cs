namespace Qel.Vo;

[Window("Ui/SceneChangingWindow", WindowType.Window, 0)]
public sealed partial class SceneChangingWindow : Window
{
    /// <summary>Ends when the player has said who he is.</summary>
    public Task LoginProcess() => Task.CompletedTask;
}
