namespace Qel.Vo;

/// <summary>A goal is reached: the player takes the reward.</summary>
[Window("Prefabs/UI/Windows/Quest/QuestCompleteWindow", WindowType.Window, int.MaxValue)]
public sealed partial class QuestCompleteWindow : Window;
