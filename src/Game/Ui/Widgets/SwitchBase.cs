namespace Qel.Vo.UI;

/// <summary>A button with several states, each with a picture and a text. A press selects the next state, and after the last the first.</summary>
public abstract class SwitchBase : Component
{
    protected readonly record struct State(Sprite Picture, string Text, Material Material);

    readonly State[] _states;
    readonly Picture _switchImage;
    readonly Text _textField;

    protected SwitchBase(params State[] states)
    {
        _states = states;
        var button = Button([_switchImage = Icon(states[0].Picture, 40), _textField = Label(states[0].Text)]);
        button.Click += OnSwitchClick;
        Build(button);
    }

    public int Value { get; private set; }

    public void OnSwitchClick()
    {
        Show((Value + 1) % _states.Length);
        OnValueChanged();
    }

    /// <summary>Reads the current state, which can also change elsewhere.</summary>
    protected abstract int Read();

    protected abstract void OnValueChanged();

    protected static State[] OffAndOn(Sprite picture) => [new(picture, "[win_switch_off]", Material.Grey), new(picture, "[win_switch_on]", Material.Common)];

    protected override void OnEnabled() => Show(Read());

    void Show(int value)
    {
        Value = value;
        var state = _states[value];
        (_switchImage.Sprite, _switchImage.Material, _textField.Material) = (state.Picture, state.Material, state.Material);
        _textField.Get<TranslatableText>().SetKey(state.Text);
    }
}
