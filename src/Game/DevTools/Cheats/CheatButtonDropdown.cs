namespace Qel.Vo.Cheats;

public sealed partial class CheatButtonDropdown : CheatButton
{
    public int CurIndex => default;

    public CheatButtonDropdown SetDropdownOptions(IEnumerable<string> options) => this;
}
