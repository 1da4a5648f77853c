namespace Qel.Vo;

/// <summary>Where experience comes from, and what the next level brings.</summary>
[Window("Ui/ExperienceInformationWindow", WindowType.Window, 0)]
public sealed partial class ExperienceInformationWindow : Window
{
    protected internal override Standstill Stops => Standstill.Gameplay;
}
