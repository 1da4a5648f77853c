namespace Qel.Vo;

/// <summary>What a goal is about and how far it has come. Stands on buttons and in windows; its owner gives it its size.</summary>
public sealed partial class QuestTargetUI : Component
{
    /// <summary>Shows a goal.</summary>
    public void SetMission(QuestBase quest) { }

    public void UpdateVisual(QuestBase quest) { }

    /// <summary>It is reached: no number under it.</summary>
    public void SetQuestCompleteWindowState() { }

    /// <summary>Begins to shine, in real seconds from now.</summary>
    public void PlayEffect(float delay) { }

    public void StopEffect(float delay) { }
}
