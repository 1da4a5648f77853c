namespace Qel.Vo;

/// <summary>What a goal asks for, how to get there, and what it pays.</summary>
[Window("Prefabs/UI/Windows/Quest/QuestWindow", WindowType.Popup, 0)]
public sealed partial class QuestWindow : Window;
