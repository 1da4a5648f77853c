/*
 * Carries the id and the two flags that count and time saves share.
 */
namespace Qel.Vo.Quests;

[Serializable]
public class QuestSaveDataBase
{
    public int QuestId;
    public bool IsCompleted;
    public bool IsRewarded;
}
