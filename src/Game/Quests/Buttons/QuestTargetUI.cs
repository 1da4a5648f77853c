using static Qel.Vo.GlobalEnums.Conditions;

namespace Qel.Vo;

/// <summary>What a goal is about and how far it has come. Stands on buttons and in windows.</summary>
public sealed partial class QuestTargetUI : Component
{
    const float FadeSeconds = .3f, LeastEffectSeconds = 1;

    float? _needPlayEffect, _needStopEffect;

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

    /// <summary>Begins to shine, in real seconds from now or from when it is next seen.</summary>
    public void PlayEffect(float delay)
    {
        if (Object.IsAwake) Run(Play(delay));
        else _needPlayEffect = delay;
    }

    /// <summary>Fades, after it has been seen for a moment.</summary>
    public void StopEffect(float delay)
    {
        if (Object.IsAwake) Run(Stop(delay));
        else _needStopEffect = delay;
    }

    public void SetEffectState(bool isActive) => _effect.Active = isActive;

    protected override void OnEnabled()
    {
        if (_needPlayEffect is { } play) Run(Play(play));
        if (_needStopEffect is { } stop) Run(Stop(stop));
        (_needPlayEffect, _needStopEffect) = (null, null);
    }

    void ShowPicture(QuestConfig row)
    {
        // What any thing will do for is better told by what to do.
        var isDeed = row.cond is time or heal or score or merge_on_dry_tile or merge_on_dead_tile or merge_any or merge_any_5 or spend_resources or spend_bird_energy or harvest_chain_any;
        (_icon.Object.Active, _actorUI.Object.Active) = (isDeed, !isDeed);
        if (isDeed) _icon.Sprite = UIStorage.Instance.GetStorageData(row.cond) ?? default;
        else if (!row.QuestItem.Equals(_actorUI.ActorType)) _actorUI.SetActorAsync(row.QuestItem, isStaticOnly: true).Forget();
    }

    IEnumerator<Wait> Play(float delay)
    {
        yield return Wait.RealSeconds(delay);
        _effectCanvasGroup.Alpha = 1;
        SetEffectState(true);
    }

    IEnumerator<Wait> Stop(float delay)
    {
        yield return Wait.RealSeconds(delay);
        yield return Wait.Seconds(LeastEffectSeconds);
        yield return _effectCanvasGroup.FadeTo(0, FadeSeconds);
        SetEffectState(false);
    }
}
