/*
 * Pairs a thread number with a list of quest ids that starts empty.
 */
namespace Qel.Vo.Data;

[Serializable]
public sealed class QuestsThread(int thread)
{
    public int Thread = thread;
    public List<int> QuestIDs = [];
}
