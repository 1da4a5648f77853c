namespace Qel.Vo;

public sealed partial class QuestCompleteRewardCard : Component
{
    /// <summary>Its middle, in pixels of the screen.</summary>
    internal Vector2 Place => Object.Rect.WorldArea.Centre;

    public void Configurate(QuestRewardItem questRewardItem) { }
}
