namespace Qel.Vo.Cheats;

public sealed class CheatButtonDropdown : CheatButton
{
    readonly DropDown _dropdown;

    public CheatButtonDropdown() : this(Choice()) { }

    CheatButtonDropdown(DropDown dropdown) : base(dropdown) => _dropdown = dropdown;

    public int CurIndex => _dropdown.Chosen;

    public CheatButtonDropdown SetDropdownOptions(IEnumerable<string> options)
    {
        _dropdown.Options = [.. options];
        return this;
    }

    static DropDown Choice()
    {
        var caption = Line("").Fill(8, 4, 8, 6);
        return Piece(new DropDown { Caption = caption, Line = option => Touch([Framed(Art.ui_slot, 24).Fill(), Line(option).Fill(8, 4, 8, 6)]).Height(44) }, [Framed(Art.ui_slot, 24).Fill(), caption]).Width(130);
    }
}
