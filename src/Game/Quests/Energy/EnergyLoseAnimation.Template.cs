namespace Qel.Vo;

partial class EnergyLoseAnimation
{
    readonly Text _countText = Label("-6", 36);
    readonly CanvasGroup _root = new() { BlocksTouches = false };

    internal EnergyLoseAnimation() => Build(Row(4, [Icon(Art.icon_energy, 54), _countText]).At(Centre).Size(150, 60).With(_root).Hidden());
}
