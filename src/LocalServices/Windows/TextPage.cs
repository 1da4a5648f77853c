using Engine;
using static Engine.Side;
using static Engine.Words;
using static LocalServices.Windows.ServiceWindow;

namespace LocalServices.Windows;

/// <summary>A page of text, optionally with a switch. It is as high as its text needs.</summary>
public sealed class TextPage : Component, IFrame
{
    const float Width = 720, TitleHeight = 44, ChoiceHeight = 56;

    readonly Button _close = new();
    readonly Action<bool> _answer;

    public TextPage(string title, string text, Choice? choice, Action<bool> answer)
    {
        _answer = answer;
        var words = Say(text, 21, Brown);
        // A single paragraph is centred below the title. It is broken into lines of like length, which would look lost at the left.
        (words.Align, words.Thin) = (text.Contains('\n') ? TopLeft : Top, true);
        var height = TitleHeight + Gap + words.Measure(Width - 2 * Edge).Y + Gap + (choice == null ? 0 : ChoiceHeight);
        Build(ServiceWindow.Panel(Width, height + 2 * Edge,
        [
            Row(14, [Layers([]).Width(44), Say(title, 28, Brown).Grow(), _close.Size(44, 44).Holding([new Picture { Sprite = new("ui-close") }.Fill()])]).Height(TitleHeight),
            words.Grow(),
            choice?.Height(ChoiceHeight),
        ]));
    }

    protected override void OnCreated() => _close.Click += () => _answer(true);

    // Reacts to the release of Escape. The window below reacts to the press, and would be closed too.
    void IFrame.OnFrame()
    {
        if (Input.WentUp(ConsoleKey.Escape)) _answer(true);
    }
}
