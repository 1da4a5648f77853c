namespace Qel.Vo;

/// <summary>Opens wherever crystals are short. Those who asked for it wait until it closes.</summary>
[Window("Ui/StoreWindow", WindowType.Window, 0)]
public sealed partial class StoreWindow : Window;
