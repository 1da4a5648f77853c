namespace Qel.Vo;

/// <summary>Presents new goals. They fly to their buttons when it closes.</summary>
[Window("Prefabs/UI/Windows/Quest/QuestGettingWindow", WindowType.Window, 0)]
public sealed partial class QuestGettingWindow : Window;
