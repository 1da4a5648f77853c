namespace MiniGames.UI;

/// <summary>The action that a yes starts, and the price that the question names.</summary>
public sealed class MinigameQuestionArgs(Action confirm, int price = 0) : IWindowArgs
{
    public Action Confirm { get; } = confirm;
    public int Price { get; } = price;
}
