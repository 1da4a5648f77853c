/*
 * Holds the player's trade and camp quests, and passes Init and Dispose on to the trade quest
 * alone.
 */
namespace Qel.Vo.Data;

[Serializable]
public sealed class QuestModel : IPlayerModel
{
    public TradeQuest TradeQuest = new();
    public CampQuestsInfo CampQuestsInfo = new();

    public void Init(bool isNewCreatedObject) => TradeQuest.Init();

    public void Dispose() => TradeQuest.Dispose();
}
