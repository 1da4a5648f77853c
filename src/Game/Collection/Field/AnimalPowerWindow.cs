namespace Qel.Vo;

/// <summary>Explains what a zone or a sale still needs, and takes what the player hands in.</summary>
public sealed partial class AnimalPowerWindow : Window;
