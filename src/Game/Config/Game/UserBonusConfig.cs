namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class UserBonusConfig
{
    public int ID;
    public BonusType BonusType;
    public int Lifetime;
    public int Param;
}
