namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class TutorialDialogText
{
    public int level_id;
    public int group_id;
    public int step_id;
    public GlobalEnums.DialogCharacter character;
    public bool align_right;
    public string icon_tag = "";
    public string label = "";
    public string animation_tag = "";
}
