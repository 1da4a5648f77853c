namespace Qel.Vo.Cheats;

public partial class CheatButton : CheatItemBase
{
    public CheatButton SetButtonName(string buttonName) => this;

    public CheatButton SetButtonCallback(Action callback, bool forceClose) => this;
}
