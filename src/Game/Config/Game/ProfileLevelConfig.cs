namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class ProfileLevelConfig
{
    public int level;
    public int required_expirience;
    public int drop_id;
}
