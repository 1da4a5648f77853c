namespace Qel.Vo;

partial class ProgressBarBirdhouse
{
    // Behind the signs and thoughts that stand beside the house.
    internal ProgressBarBirdhouse() => Build(Piece(new WorldCanvas { Order = -1 }, [Column(2, [
        _animalCounter = Label("2", 18),
        Layers([
            _progBar = Bar(Art.ui_fill_sun).Fill(),
            _timer = Label("0:45", 15).Fill(),
        ]).Size(136, 26),
        _speedUpRefillButton = LeafButton([Icon(Art.icon_clock, 26), Label("[win_birdhouse_wake]", 16)]).Size(136, 44),
    ]).Width(136)]));
}
