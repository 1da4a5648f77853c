namespace Qel.Vo.UI;

partial class DailyTradeExtraRewardPanel
{
    readonly Text _titleText = Line("").Aligned(Left);
    readonly Slider _progressBar = Bar(Art.ui_fill_sun);
    readonly Picture _fill;
    readonly CardGlow _progressBarGlow = new();
    readonly UIListPool<DailyTradeWindowSeparator> _stepPool = new(() => new DailyTradeWindowSeparator(), Layers([]));
    readonly SceneObject _glowBagEffect = Piece(new Picture { Sprite = Art.ui_glow }).Size(150, 150).At(Centre).Hidden(), _bag = Icon(Art.trader_bag_2, 92).At(Centre);

    internal DailyTradeExtraRewardPanel()
    {
        _fill = _progressBar.Filling.Get<Picture>();
        Build(Framed(Art.ui_sheet, 30, [
            _titleText.At(TopLeft, 24, 16).Size(640, 24),
            Layers([_progressBar.Fill(), _stepPool]).At(BottomLeft, 24, 20).Size(656, 30).With(_progressBarGlow),
            Layers([_glowBagEffect, _bag]).At(Right, 18).Size(90, 90),
        ]));
    }
}
