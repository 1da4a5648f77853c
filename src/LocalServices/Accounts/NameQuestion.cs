using Engine;
using Qel.Vo;
using Qel.Vo.Configs;
using static Engine.Side;
using static Engine.Words;

namespace LocalServices.Accounts;

/// <summary>Asks for the name of an account, in front of everything.</summary>
public sealed class NameQuestion : Component, IFrame
{
    const uint Brown = 0x5A3327, Tan = 0x8A5F4B, Leaf = 0x1F5B3F, Water = 0x1B4B82, Night = 0x1E2B4A;
    const int Front = 30000;

    readonly InputField _name = new() { Text = Written("", Brown), Hint = Written(Translate("[win_name_hint]"), Tan), MostLetters = 24 };
    readonly Button _signIn = new(), _cancel = new();
    readonly CanvasGroup _readiness = new();
    readonly Action<string?> _answer;

    /// <summary>Without a name nobody signs in.</summary>
    public NameQuestion(Action<string?> answer)
    {
        _answer = answer;
        Build(Layers(
        [
            new Canvas { Order = Front }.Holding(
            [
                new Picture { Sprite = new("plain"), Slice = 1, Colour = Night, Alpha = .58f }.Fill(),
                Fitted(8, new Picture { Sprite = new("ui-panel"), Slice = 56, IsOpaque = true }.Size(480, 300).Holding(
                [
                    Column(16,
                    [
                        Say(Translate("[win_name_title]"), 26, Brown).Height(36),
                        new Picture { Sprite = new("ui-box"), Slice = 24 }.Height(62).Holding([_name.Fill(20, 10, 20, 10).Holding([_name.Hint!.Fill(4, 0, 0, 0), _name.Text.Fill()])]),
                        Even(16, [Candy(_cancel, "ui-button-secondary", "[win_rate_later]", Water), Candy(_signIn, "ui-button-primary", "[win_login_account]", Leaf).With(_readiness)]).Height(60),
                    ]).Fill(48, 48, 48, 48),
                ]).Object),
            ]),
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

    // All keys are meant for the name, also after a press beside it.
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

    static string Translate(string key) => LocalizationManager.Instance.Translate(key);

    static Text Written(string text, uint colour) => new() { Content = text, Size = 22, Colour = colour, Align = Left };

    static Text Say(string text, float size, uint colour) => new() { Content = text, Size = size, Colour = colour };

    static Button Candy(Button button, string face, string label, uint ink) =>
        button.Holding([new Picture { Sprite = new(face), Slice = 24 }.Fill(), new Text { Content = Translate(label), Size = 22, LeastSize = 14, Outline = ink }.Fill(14, 5, 14, 11)]);
}
