namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class CampSettings : IComparable<CampSettings>
{
    public const string ButtonZoneCondition = "button_zone_condition";
    public const string ExtraItem = "extra_item";
    public const string ItemCount = "item_count";
    public const string IsLocked = "is_locked";
    public const string ForceAvailable = "force_available_after_zone";

    public int Area_id;
    public int Animal_points;
    public bool Is_Prime;
    public IngameActivityType activity_zone;
    public int experience;
    public string ParamName_1 = "", ParamValue_1 = "";
    public string ParamName_2 = "", ParamValue_2 = "";
    public string ParamName_3 = "", ParamValue_3 = "";

    public ConfigParams Params => field ??= new(
    [
        (ParamName_1, ParamValue_1), (ParamName_2, ParamValue_2), (ParamName_3, ParamValue_3),
    ]);

    public int CompareTo(CampSettings? other) => other == null ? 1 : Animal_points.CompareTo(other.Animal_points);
}
