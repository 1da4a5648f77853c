namespace Qel.Vo;

/// <summary>What a level is about, what it costs and what it brings.</summary>
[Window("Ui/LevelPlayWindow", WindowType.Window, 0)]
public sealed partial class LevelPlayWindow : Window;
