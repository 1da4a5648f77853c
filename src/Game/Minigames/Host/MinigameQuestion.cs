using Minigames.Scripts;
using Qel.Vo;

namespace MiniGames.UI;

/// <summary>A question over a minigame. Closing it means no. The green button is the answer that loses nothing.</summary>
public abstract class MinigameQuestion : Window
{
    readonly (Text Text, string Id)[] _texts;
    readonly ButtonWidget _confirmButton;

    private protected MinigameQuestion(Sprite thing, string header, string message, string confirm, string? cancel = null, bool loses = false)
    {
        Text title = Label("", 36), words = Line("").Aligned(Left), yes = Label(""), no = Label("");
        _confirmButton = loses ? Button([yes]) : LeafButton([yes]);
        _texts = [(title, header), (words, message), (yes, confirm), (no, cancel ?? confirm)];
        if (cancel == null)
        {
            Build(Demand(title, Icon(thing, 104), 0xE6DBFF, [words.Grow()], _confirmButton));
            return;
        }
        var cancelButton = (loses ? LeafButton([no]) : Button([no])).With(new CloseButton());
        Build(Question(title, Icon(thing, 104), 0xE6DBFF, [words.Grow()], loses ? [_confirmButton, cancelButton] : [cancelButton, _confirmButton]));
    }

    public override void UpdateWindow()
    {
        foreach (var (text, id) in _texts) text.Content = ApiInstance.Instance.Api.GetLocalizedText(id).Replace("{value}", $"{(Arguments as MinigameQuestionArgs)?.Price}");
    }

    protected override void OnCreated() => _confirmButton.Click += () =>
    {
        // Ignores a second press while the window closes, since it would pay again.
        if (!_confirmButton.Interactable) return;
        _confirmButton.Interactable = false;
        UIManager.Instance.Hide();
        ((MinigameQuestionArgs)Arguments!).Confirm();
    };

    protected override void OnEnabled() => _confirmButton.Interactable = true;
}
