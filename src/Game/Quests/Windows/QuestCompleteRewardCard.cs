namespace Qel.Vo;

/// <summary>A reward in the window of a completed quest.</summary>
public sealed class QuestCompleteRewardCard : Component
{
    readonly ActorUI _actorUI = new();
    readonly Text _count = Label("27", 30);

    internal QuestCompleteRewardCard() => Build(Framed(Art.ui_slot_gold, 24, [_actorUI.Fill(18), _count.At(BottomRight, 10, 6)]).Size(116, 120));

    public QuestRewardItem QuestRewardItem { get; private set; } = null!;

    /// <summary>The middle of the card, in pixels.</summary>
    internal Vector2 Place => Object.Rect.WorldArea.Centre;

    public void Configurate(QuestRewardItem questRewardItem)
    {
        QuestRewardItem = questRewardItem;
        _actorUI.SetActorAsync(questRewardItem.Reward, isStaticOnly: true).Forget();
        _count.Content = questRewardItem.Count == 0 ? "" : $"{questRewardItem.Count}";
    }
}
