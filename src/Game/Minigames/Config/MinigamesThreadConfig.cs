namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class MinigamesThreadConfig : IGroupConfig
{
    public int Thread;
    public int First_Delay;
    public int user_group;

    public int UserGroup => user_group;
    public int ItemId => Thread;
}
