namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class GeneralConfig
{
    public string ParamName = "";
    public string ParamValue = "";
}
