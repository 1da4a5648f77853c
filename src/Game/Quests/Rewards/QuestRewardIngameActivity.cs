namespace Qel.Vo.UI.QuestReward;

/// <summary>Progress on the way to the prizes of a trip.</summary>
public sealed class QuestRewardIngameActivity(QuestBase quest) : QuestRewardItem(quest)
{
    [Inject] internal TutorialManager _tutorialManager = null!;
    [Inject] internal TutorialsFactory _tutorialsFactory = null!;

    public override Enum Reward => Quest.Drop.ResourceDrop;

    static TutorialModel TutorialModel => PlayerProfile.Instance.TutorialModel;

    public override Task ProcessReward(QuestCompleteRewardCard rewardCard)
    {
        new OnQuestRewardWindowHide(rewardCard.Object, Quest.Drop.ResourceDrop).Invoke();
        PlayerProfile.Instance.ResourcesModel.AddResource(new(Quest.Drop.ResourceDrop, Quest.Drop.Value));
        Explain(GameLevelManager.GetInGameActivity());
        return Task.CompletedTask;
    }

    void Explain(IngameActivityType trip)
    {
        if (trip == IngameActivityType.None) return;
        if (TryGetTutorial(trip == IngameActivityType.Atlantis ? ContextTutors.AtlantisProgressTaken : ContextTutors.IngameActivityProgressTaken) is not { } tutorial) return;
        ((IActivityTypeSettable)tutorial).SetIngameActivity(trip);
        _tutorialManager.StartTutorial(tutorial);
    }

    // It counts as given even if it cannot begin now.
    Tutorial? TryGetTutorial(ContextTutors contextTutors) =>
        TutorialModel.SetTutorCompleted(contextTutors) ? _tutorialsFactory.GetContextTutorial(contextTutors) : null;
}
