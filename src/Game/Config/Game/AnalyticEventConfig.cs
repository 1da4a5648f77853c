namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class AnalyticEventConfig
{
    public string event_name = "";
    public string adjust_token_android = "";
    public string adjust_token_ios = "";
    public bool is_partner;
    public bool ignore_destination;

    public string EventName => event_name;
    public string AdjustToken => adjust_token_android;
    public bool IsPartner => is_partner;
    public bool IsDestinationIgnore => ignore_destination;
}
