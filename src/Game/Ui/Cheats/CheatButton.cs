namespace Qel.Vo.Cheats;

public class CheatButton : CheatItemBase
{
    readonly Text _buttonLabel = Label("", 18);
    readonly ButtonWidget _button;

    public CheatButton() : this(null) { }

    protected CheatButton(DropDown? beside) => Build(Row(8, [(_button = Button([_buttonLabel])).Grow(), beside]).Height(52));

    public CheatButton SetButtonName(string buttonName)
    {
        _buttonLabel.Content = buttonName;
        return this;
    }

    public CheatButton SetButtonCallback(Action callback, bool forceClose)
    {
        _button.Click += callback;
        if (forceClose) _button.Click += CheatsWindow.Close;
        return this;
    }
}
