namespace Qel.Vo;

/// <summary>Explains where experience comes from, and shows the rewards of the next level.</summary>
[Window("Ui/ExperienceInformationWindow", WindowType.Window, 0)]
public sealed partial class ExperienceInformationWindow : Window
{
    protected internal override Standstill Stops => Standstill.Gameplay;
}
