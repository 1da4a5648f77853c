namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class IngameActivityModifierConfig
{
    public IngameActivityType Activity_type;
    public string ParamName_1 = "", ParamValue_1 = "";
    public string ParamName_2 = "", ParamValue_2 = "";
    public string ParamName_3 = "", ParamValue_3 = "";
    public string ParamName_4 = "", ParamValue_4 = "";
    public string ParamName_5 = "", ParamValue_5 = "";
    public string ParamName_6 = "", ParamValue_6 = "";
    public string ParamName_7 = "", ParamValue_7 = "";

    public ConfigParams Params => field ??= new(
    [
        (ParamName_1, ParamValue_1), (ParamName_2, ParamValue_2), (ParamName_3, ParamValue_3),
        (ParamName_4, ParamValue_4), (ParamName_5, ParamValue_5), (ParamName_6, ParamValue_6),
        (ParamName_7, ParamValue_7),
    ]);
}
