using Engine;
using LocalServices.Windows;
using static Engine.Side;
using static Engine.Words;
using static LocalServices.Windows.ServiceWindow;

namespace LocalServices.Accounts;

/// <summary>Asks for the name of an account.</summary>
public sealed class NameQuestion : Component, IFrame
{
    readonly InputField _name = new() { Text = Written("", Brown), Hint = Written(Translate("[win_name_hint]"), Tan), MostLetters = 24 };
    readonly Button _signIn = new(), _cancel = new();
    readonly CanvasGroup _readiness = new();
    readonly Action<string?> _answer;

    /// <summary>The answer is null when the player cancels.</summary>
    public NameQuestion(Action<string?> answer)
    {
        _answer = answer;
        Build(ServiceWindow.Panel(480, 300,
        [
            Say(Translate("[win_name_title]"), 26, Brown).Height(36),
            new Picture { Sprite = new("ui-box"), Slice = 24 }.Height(62).Holding([_name.Fill(20, 10, 20, 10).Holding([_name.Hint!.Fill(4, 0, 0, 0), _name.Text.Fill()])]),
            Even(16, [No(_cancel, Translate("[win_rate_later]")), Yes(_signIn, Translate("[win_login_account]")).With(_readiness)]).Height(60),
        ]));
    }

    protected override void OnCreated()
    {
        _name.Changed += _ => Update();
        _name.Entered += SignIn;
        _signIn.Click += SignIn;
        _cancel.Click += () => _answer(null);
        Update();
    }

    // Keeps the focus on the name, also after a press beside the field.
    void IFrame.OnFrame()
    {
        if (Input.WentDown(ConsoleKey.Escape)) _answer(null);
        else if (Input.Touches.IsEmpty) _name.IsFocused = true;
    }

    void Update()
    {
        _signIn.Interactable = _name.Content.Trim() != "";
        _readiness.Alpha = _signIn.Interactable ? 1 : .45f;
    }

    void SignIn()
    {
        if (_signIn.Interactable) _answer(_name.Content.Trim());
    }

    static Text Written(string text, uint colour) => new() { Content = text, Size = 22, Colour = colour, Align = Left };
}
