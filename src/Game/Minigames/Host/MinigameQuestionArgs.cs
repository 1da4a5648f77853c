namespace MiniGames.UI;

/// <summary>The action that a yes starts.</summary>
public sealed class MinigameQuestionArgs(Action confirm) : IWindowArgs
{
    public Action Confirm { get; } = confirm;
}
