/*
 * Offers the quest windows by name and prepares a player for whom the wanted quest is due. Prepare
 * marks the earlier quests as completed, and the actions in Shown then find the wanted one through
 * Goal.
 */
using Engine;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Data;
using Qel.Vo.Quests;

namespace Gallery.Pages;

/// <summary>Quests: new, explained and completed. --quest is the number of the quest.</summary>
sealed class QuestWindows : WindowPage
{
    protected internal override IReadOnlyDictionary<string, Action> Shown { get; } = new Dictionary<string, Action>
    {
        ["new"] = () => UIManager.Instance.Show<QuestGettingWindow>(new QuestGettingWindowArgs([.. Scene.First<GameSceneUI>()!._questModule.AllMissions], false)),
        ["goal"] = () => UIManager.Instance.Show<QuestWindow>(new QuestWindowArgs(Goal)),
        ["stars"] = () => UIManager.Instance.Show<StarsWindow>(),
        ["done"] = () => Goal.AddProgress(Goal.NeedProgress - Goal.CurProgress),
    };

    static int Wanted => Number("WRENFIELD_QUEST", 1);

    /// <summary>
    /// Looked up anew on each use, from the missions the scene has at that moment. If the wanted
    /// one isn't among them, the first stands in, so there must be at least one.
    /// </summary>
    static QuestBase Goal
    {
        get
        {
            var goals = Scene.First<GameSceneUI>()!._questModule.AllMissions;
            return goals.Find(goal => goal.ID == Wanted) ?? goals[0];
        }
    }

    protected internal override void Prepare(PlayerProfile player)
    {
        player.CampModel.OpenedTileGroups.Add(3);
        // Completes the quests before the wanted one: 5 gives 1 to 4, 1 gives none, and anything
        // above 61 stops at 60. The number must be at least 1, as a negative count throws.
        player.CampModel.CompletedQuests.AddRange(Enumerable.Range(1, Math.Min(Wanted, 61) - 1));
        foreach (var type in new[] { ActorStaticType.Plant_1, ActorStaticType.Plant_2, ActorStaticType.Plant_3 }) player.StatisticsModel.ActosDatabase.TryAddActor(type, SpawnCause.Undefined);
    }
}
