namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class MinigameGroupsConfig : IGroupConfig
{
    public int Id;
    public string Name = "";
    public int User_group;
    public int MinAnimalPower;
    public int MaxAnimalPower;
    public List<int> Drop_ID = [];

    public int UserGroup => User_group;
    public int ItemId => Id;
}
