namespace Qel.Vo;

/// <summary>The way from the smallest thing of a family to the largest. A press on a step explains it.</summary>
public sealed class QuestWindowStateLibrary : QuestWindowStateBase
{
    readonly UIListPool<QuestLibraryItem> _questLibraryItemsPool;
    readonly Scroll _scroll;

    internal QuestWindowStateLibrary()
    {
        var steps = Row(8, []);
        _questLibraryItemsPool = new(() => new QuestLibraryItem(), steps);
        Build(Layers([(_scroll = Scroll(steps)).Fill(16, 6, 16, 10)]));
        Bubble = new(_scroll);
    }

    /// <summary>Stands over the whole window.</summary>
    internal ActorInfoPopupInWindow Bubble { get; }

    public override void Enable(QuestBase quest)
    {
        base.Enable(quest);
        Bubble.Configurate(true);
        var target = ActorConfigStorage.Instance.GetActorConfig(quest.GetTargetActor())!;
        CreateCards([.. ActorConfigStorage.Instance.AllActorsConfigs.Where(row => row.Merge_chain_id == target.Merge_chain_id).OrderBy(row => row.Level)], quest);
        _scroll.Place = new(0, 1);
    }

    public override void Disable()
    {
        base.Disable();
        Bubble.Hide();
    }

    // One step further than the player has come can be seen.
    void CreateCards(IReadOnlyList<ActorConfig> configs, QuestBase quest)
    {
        var seen = 0;
        List<QuestLibraryItem> cards = [];
        foreach (var (i, config) in configs.Index())
        {
            cards.Add(_questLibraryItemsPool.GetNext());
            if (!cards[i].Init(i, config, quest, UpdateBubble)) continue;
            Bubble.AddItemRectTransforms([cards[i].Rect]);
            seen = i + 2;
        }
        _questLibraryItemsPool.DeactNonActive();
        foreach (var (i, card) in cards.Index()) card.SetQuestionMark(i >= seen);
    }

    void UpdateBubble(Enum actorType, SceneObject rect) => Bubble.Explain(rect, actorType);
}
