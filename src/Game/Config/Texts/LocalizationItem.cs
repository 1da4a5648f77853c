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

    public string GetLocalizationValue(Language language)
    {
        switch (language)
        {
            case Language.EN: return en;
            case Language.DE: return de;
            case Language.RU: return ru;
            case Language.ES: return es;
            case Language.FR: return fr;
            case Language.IT: return it;
            case Language.BR: return br;
            case Language.PT: return pt;
            case Language.DA: return da;
            case Language.NO: return no;
            case Language.NL: return nl;
            case Language.SE: return se;
            case Language.JA: return ja;
            case Language.KO: return ko;
            case Language.TW: return tw;
            default:
                Log.Error("Can't find current language");
                return en;
        }
    }
}
