namespace Qel.Vo;

/// <summary>A large number with a label below it.</summary>
public sealed class SaveMergeStat : Component
{
    const uint Better = 0x2F8A45, Other = 0x8A5F4B;

    readonly Text _statValue = BigNumber("14"), _statInfo = Note("");

    // Aligned at the top, so that the numbers stay in line when a label needs two lines.
    internal SaveMergeStat() => Build(new SceneObject(new Stack { Down = true, Align = Top }, [_statValue, _statInfo]));

    internal bool IsBetter { set => _statValue.Colour = value ? Better : Other; }

    public SaveMergeStat SetValue(string value)
    {
        _statValue.Content = value;
        return this;
    }

    public SaveMergeStat SetInfo(string info)
    {
        _statInfo.Content = info;
        return this;
    }
}
