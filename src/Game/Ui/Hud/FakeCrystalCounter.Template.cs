namespace Qel.Vo;

partial class FakeCrystalCounter
{
    readonly Text _countText = Heading("75");
    readonly Button? _infoWindowOpenButton;

    internal Picture Icon { get; } = Look.Icon(Art.icon_crystal, 54);

    internal FakeCrystalCounter(float width)
    {
        Build(Counter(Icon, _countText, width));
        _infoWindowOpenButton = Object.Find<Button>();
    }

    /// <summary>The counter in the store itself, which needs no button to open it.</summary>
    internal FakeCrystalCounter() => Build(Layers([Pill(), _countText.Fill(46, 0, 16, 4), Icon.At(Left, -6, -2)]).Size(136, 46));
}
