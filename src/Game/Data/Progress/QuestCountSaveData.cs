/*
 * Extends the saved state of a quest with a whole-number count.
 */
namespace Qel.Vo.Quests;

[Serializable]
public sealed class QuestCountSaveData : QuestSaveDataBase
{
    public int Count;
}
