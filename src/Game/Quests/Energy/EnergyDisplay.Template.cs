namespace Qel.Vo;

partial class EnergyDisplay
{
    readonly Text _energyText = Heading("24/30");
    readonly EnergyDisplayInfinityState _infinityState = new() { _goldBar = GoldPill().Hidden(), _timerText = Line("00:30:00").Hidden() };

    internal Picture Icon { get; } = Look.Icon(Art.icon_energy, 54);

    internal EnergyDisplay(float width)
    {
        Build(Counter(Icon, Layers([_energyText.Fill(), _infinityState._timerText.Fill()]), width, _infinityState._goldBar).With(_infinityState));
        if (Object.Find<Button>() != null) Object.Attach(new EnergyButton());
    }
}
