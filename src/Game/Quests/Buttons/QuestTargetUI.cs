using static Qel.Vo.GlobalEnums.Conditions;

namespace Qel.Vo;

/// <summary>What a goal is about and how far it has come. Stands on buttons and in windows.</summary>
public sealed partial class QuestTargetUI : ShiningPicture
{
    /// <summary>Shows a goal.</summary>
    public void SetMission(QuestBase quest) => UpdateVisual(quest);

    public void UpdateVisual(QuestBase quest)
    {
        ShowPicture(quest.QuestConfig);
        var isGoal = quest.QuestConfig.is_win_condition;
        _progressText.Object.Active = isGoal || !quest.IsComplete;
        UpdateState(isGoal, quest.IsComplete);
        UpdateProgressText(quest);
    }

    public void UpdateState(bool isGoal, bool isComplete)
    {
        _circle.UpdateState(isGoal, isComplete);
        _progressTextBG.UpdateState(isGoal, isComplete);
    }

    public void UpdateProgressText(QuestBase currentQuest) => _progressText.Content = currentQuest.GetProgressString();

    /// <summary>Its reward is shown beside it: no tick, no number.</summary>
    public void SetQuestCompleteWindowState()
    {
        _circle.UpdateState(false, false);
        _progressTextBG.DeactivateImage();
    }

    void ShowPicture(QuestConfig row)
    {
        // What any thing will do for is better told by what to do.
        var isDeed = row.cond is time or heal or score or merge_on_dry_tile or merge_on_dead_tile or merge_any or merge_any_5 or spend_resources or spend_bird_energy or harvest_chain_any;
        (_icon.Object.Active, _actorUI.Object.Active) = (isDeed, !isDeed);
        if (isDeed) _icon.Sprite = UIStorage.Instance.GetStorageData(row.cond) ?? default;
        else if (!row.QuestItem.Equals(_actorUI.ActorType)) _actorUI.SetActorAsync(row.QuestItem, isStaticOnly: true).Forget();
    }
}
