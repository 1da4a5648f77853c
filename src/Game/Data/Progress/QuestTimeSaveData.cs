/*
 * Extends the saved state of a quest with its remaining time.
 */
namespace Qel.Vo.Quests;

[Serializable]
public sealed class QuestTimeSaveData : QuestSaveDataBase
{
    public float TimeLeft;
}
