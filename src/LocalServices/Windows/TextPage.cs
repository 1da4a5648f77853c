using Engine;
using static Engine.Side;
using static Engine.Words;
using static LocalServices.Windows.ServiceWindow;

namespace LocalServices.Windows;

/// <summary>A page of text, optionally with a switch.</summary>
public sealed class TextPage : Component, IFrame
{
    readonly Button _close = new();
    readonly Action<bool> _answer;

    public TextPage(string title, string text, Choice? choice, Action<bool> answer)
    {
        _answer = answer;
        var words = Say(text, 21, Brown);
        (words.Align, words.Thin) = (TopLeft, true);
        Build(ServiceWindow.Panel(720, choice == null ? 500 : 330,
        [
            Row(14, [Layers([]).Width(44), Say(title, 28, Brown).Grow(), _close.Size(44, 44).Holding([new Picture { Sprite = new("ui-close") }.Fill()])]).Height(44),
            words.Grow(),
            choice?.Height(56),
        ]));
    }

    protected override void OnCreated() => _close.Click += () => _answer(true);

    // Reacts to the release of Escape. The window below reacts to the press, and would be closed too.
    void IFrame.OnFrame()
    {
        if (Input.WentUp(ConsoleKey.Escape)) _answer(true);
    }
}
