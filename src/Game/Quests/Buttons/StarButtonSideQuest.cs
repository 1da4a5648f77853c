namespace Qel.Vo;

/// <summary>The button of a quest that is no goal of a level. For new players it pulses when the quest is completed.</summary>
public sealed partial class StarButtonSideQuest : StarButtonBase
{
    public override void Configurate()
    {
        base.Configurate();
        this.On<OnQuestClaimed>(e =>
        {
            if (e.PreviousID != QuestID) return;
            UpdateVisual();
            ChangeStateIfNeed();
        });
    }

    public void ChangeState(bool completed)
    {
        if (completed && GameLevelManager.GetActiveBirdpowerModel() is { UptoAnimalPowerReached: false }) _pulseAnimation.StartRepeat();
        else _pulseAnimation.StopRepeat();
    }

    protected override void OnQuestComplete() => ChangeState(true);

    protected override void ChangeStateIfNeed() => ChangeState(CurQuest.IsComplete);
}
