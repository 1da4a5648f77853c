namespace Qel.Vo;

/// <summary>A new quest with its picture and amount.</summary>
public sealed class QuestPreviewItem : Component
{
    readonly QuestTargetUI _questTargetUI = new();
    readonly Text _countText = Label("x3", 36);
    QuestBase? _currentQuest;

    internal QuestPreviewItem() => Build(Portrait(0xFFDDE6, [_questTargetUI.Fill(14), _countText.At(BottomRight, 10, 4)]).Size(220, 224));

    public int MissionID => _currentQuest!.ID;

    /// <summary>The position on the screen, in pixels.</summary>
    public Vector3 Position => _questTargetUI.Object.WorldPosition;

    public void Init(QuestBase quest)
    {
        _currentQuest = quest;
        _questTargetUI.SetMission(quest);
        _countText.Content = $"x{quest.NeedProgress}";
    }

    public void PlayEffect(float delay) => _questTargetUI.PlayEffect(delay);

    public void StopEffect() => _questTargetUI.StopEffect(0);
}
