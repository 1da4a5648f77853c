using static Qel.Vo.GlobalEnums.Conditions;

namespace Qel.Vo;

/// <summary>The picture and the progress of a quest, used on buttons and in windows.</summary>
public sealed partial class QuestTargetUI : ShiningPicture
{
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

    /// <summary>Hides the tick and the progress, since the window shows the reward instead.</summary>
    public void SetQuestCompleteWindowState()
    {
        _circle.UpdateState(false, false);
        _progressTextBG.DeactivateImage();
    }

    void ShowPicture(QuestConfig row)
    {
        // When any object counts, an icon of the action explains the quest better than an object.
        var isDeed = row.cond is time or heal or score or merge_any or merge_any_5 or spend_resources or spend_bird_energy or harvest_chain_any;
        (_icon.Object.Active, _actorUI.Object.Active) = (isDeed, !isDeed);
        _ground.Object.Active = row.cond is merge_on_dry_tile or merge_on_dead_tile;
        _ground.Sprite = row.cond == merge_on_dead_tile ? Art.ground_dead : Art.ground_dry;
        if (isDeed) _icon.Sprite = UIStorage.Instance.GetStorageData(row.cond) ?? default;
        else if (!row.QuestItem.Equals(_actorUI.ActorType)) _actorUI.SetActorAsync(row.QuestItem, isStaticOnly: true).Forget();
    }
}
