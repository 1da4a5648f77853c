namespace Qel.Vo;

partial class ProgressBarAnimal
{
    internal ProgressBarAnimal() => Build(ShownOverField(
        _slider = Bar(Art.ui_fill_leaf).Size(92, 20).Hidden().Holding([_collectingImage = Icon(default, 36).At(Left, -20).Hidden()])));
}
