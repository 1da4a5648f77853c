namespace MiniGames.UI;

/// <summary>What a yes leads to; once.</summary>
public sealed class MinigameQuestionArgs(Action confirm) : IWindowArgs
{
    public Action Confirm { get; } = confirm;
}
