namespace Qel.Vo;

partial class ProgressBarBirdhouse
{
    // The bar is drawn behind the signs and thought bubbles beside the house.
    internal ProgressBarBirdhouse() => Build(Piece(new WorldCanvas { Order = -1 }, [(_speedUpRefillButton = new Button()).Holding([
        _animalCounter = Label("2", 14).At(Top).Size(104, 20),
        _progBar = Bar(Art.ui_fill_sun).At(BottomRight, 0, 3).Size(90, 24),
        _timer = Label("0:45", 14).At(BottomRight, 0, 3).Size(74, 24),
        Icon(Art.icon_clock, 32).At(BottomLeft),
    ]).Size(104, 50)]));
}
