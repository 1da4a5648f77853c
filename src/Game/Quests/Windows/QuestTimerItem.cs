namespace Qel.Vo;

/// <summary>The time limit of a timed level.</summary>
public sealed class QuestTimerItem : Component
{
    readonly Text _labelText = Label(""), _timerText = Label("3:00", 36);

    internal QuestTimerItem() => Build(Portrait(0xFFEFB0, [_labelText.At(Top, 0, 14), Icon(Art.icon_clock, 92).At(Centre, 0, 4), _timerText.At(Bottom, 0, 4)]).Size(220, 224));

    public void Init()
    {
        _labelText.Content = LocalizationManager.Instance.Translate("[quest_timer_label]");
        _timerText.Content = QuestConfigsStorage.Instance.GetChallengeLimitTime(GameLevelManager.CurLevelID, 0);
    }
}
