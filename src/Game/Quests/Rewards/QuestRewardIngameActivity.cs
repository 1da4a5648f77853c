namespace Qel.Vo.UI.QuestReward;

/// <summary>Gives points for the prize road of a trip.</summary>
public sealed class QuestRewardIngameActivity(QuestBase quest) : QuestRewardItem(quest)
{
    [Inject] internal TutorialManager _tutorialManager = null!;

    public override Enum Reward => Quest.Drop.ResourceDrop;
    public override int Count => Quest.Drop.Value;

    public override Task ProcessReward(QuestCompleteRewardCard rewardCard)
    {
        new OnQuestRewardWindowHide(rewardCard.Object, Quest.Drop.ResourceDrop).Invoke();
        PlayerProfile.Instance.ResourcesModel.AddResource(new(Quest.Drop.ResourceDrop, Quest.Drop.Value));
        if (GameLevelManager.IsInGameActivity())
            _tutorialManager.TeachOnce(GameLevelManager.GetInGameActivity() == IngameActivityType.Atlantis ? ContextTutors.AtlantisProgressTaken : ContextTutors.IngameActivityProgressTaken);
        return Task.CompletedTask;
    }
}
