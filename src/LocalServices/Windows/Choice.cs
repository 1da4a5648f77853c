using Engine;
using static Engine.Side;
using static Engine.Words;
using static LocalServices.Windows.ServiceWindow;

namespace LocalServices.Windows;

/// <summary>A labelled switch.</summary>
public sealed class Choice : Component
{
    readonly Button _button = new();
    readonly Picture _track = new() { Slice = 24 }, _knob = new() { Sprite = new("ui-knob") };

    public Choice(string label, bool isOn)
    {
        IsOn = isOn;
        var words = Say(label, 22, Brown);
        words.Align = Left;
        Build(Row(14, [words.Grow(), _button.Size(88, 50).Holding([_track.Fill(), _knob.Size(36, 36).At(Left, 7, 0)])]));
    }

    public bool IsOn { get; private set; }

    protected override void OnCreated()
    {
        _button.Click += () =>
        {
            IsOn = !IsOn;
            Update();
        };
        Update();
    }

    void Update()
    {
        _track.Sprite = new(IsOn ? "ui-track-on" : "ui-track-off");
        _knob.Object.At(Left, IsOn ? 45 : 7, 0);
    }
}
