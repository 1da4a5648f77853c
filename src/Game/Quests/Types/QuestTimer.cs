namespace Qel.Vo.Quests;

/// <summary>The time limit of a level. It counts the seconds that have passed; when none is left, the level is lost.</summary>
public sealed class QuestTimer : QuestBase
{
    public override void Configurate(QuestConfig questConfig)
    {
        base.Configurate(questConfig);
        QuestSave = new QuestTimeSaveData { QuestId = ID, TimeLeft = NeedProgress };
    }

    public override void MakeActive()
    {
        this.On<CountdownTickEvent>(OnCountdownTime);
        this.On<OnLevelCompleteEvent>(_ => QuestModule.ProcessComplete(this));
    }

    public override string GetQuestDescription(string hexColor) => $"Complete level in {Amount(hexColor)} seconds";

    public override QuestSaveDataBase GetSaveData()
    {
        if (QuestSave is QuestTimeSaveData save) save.TimeLeft = NeedProgress - CurProgress;
        return base.GetSaveData();
    }

    public override void LoadQuestData(QuestSaveDataBase questSaveData)
    {
        if (questSaveData is QuestTimeSaveData save) (QuestSave, CurProgress) = (save, NeedProgress - (int)save.TimeLeft);
        else base.LoadQuestData(questSaveData);
    }

    // Does nothing, since the end of the time is not a success.
    public override void TryUpdateProgress() { }

    void OnCountdownTime(CountdownTickEvent e)
    {
        CurProgress = NeedProgress - (int)e.SecondsLeft;
        if (e.SecondsLeft <= 0 && !UIManager.Instance.IsWindowActive<LoseScreenWindow>(checkPending: true)) UIManager.Instance.Show<LoseScreenWindow>();
    }
}
