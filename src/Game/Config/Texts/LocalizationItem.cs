using System.Text.Json.Serialization;

namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class LocalizationItem
{
    public string key = "";
    public string en = "";
    public string de = "";
    public string ru = "";
    public string es = "";
    public string fr = "";
    public string it = "";
    public string br = "";
    public string pt = "";
    public string da = "";
    public string no = "";
    public string nl = "";
    public string se = "";
    public string ja = "";
    public string ko = "";
    public string tw = "";

    [JsonIgnore] public string Key => key;
}
