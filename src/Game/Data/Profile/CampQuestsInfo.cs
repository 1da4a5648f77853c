namespace Qel.Vo.Data;

/// <summary>Camp quests as older saves hold them.</summary>
[Serializable]
public sealed class CampQuestsInfo
{
    public List<int> CampQuestsIDs = [];
    public List<QuestsThread> ThreadQuests = [new(0), new(1), new(2)];
}
