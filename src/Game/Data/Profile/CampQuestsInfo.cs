namespace Qel.Vo.Data;

/// <summary>The camp's quests in the format of older saves.</summary>
[Serializable]
public sealed class CampQuestsInfo
{
    public List<int> CampQuestsIDs = [];
    public List<QuestsThread> ThreadQuests = [new(0), new(1), new(2)];
}
