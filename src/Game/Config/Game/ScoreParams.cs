namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class ScoreParams
{
    public GlobalEnums.EventType Event_type;
    public int Value;
    public int Score;
    public float Combo_multiplier;
}
