namespace Qel.Vo;

partial class ResourceInfoWindow
{
    internal readonly Text TiteText = Label("", 36), BarText = Label("12 450 / 20 000");
    internal readonly Picture ResourceIcon = Icon(Art.icon_coin, 110), BarIcon = Icon(Art.icon_coin, 46);
    internal readonly Slider ProgressBar = Bar(Art.ui_fill_sun);
    internal readonly ResourceInfoWindowTooltip[] HowToGetTexts = [new(), new(), new()], WhereToSpendTexts = [new(), new()];
    readonly ResourceWindowStateBase[] _states =
    [
        new ResourceWindowCoinState(), new ResourceWindowStoneState(),
        new ResourceWindowMadagascarCoinState(), new ResourceWindowMadagascarStoneState(),
        new ResourceWindowAtlantisCoinState(), new ResourceWindowAtlantisStoneState(),
    ];

    public ResourceInfoWindow() => Build(Popup(TiteText, 760, 460, [
        Row(24, [
            Column(14, [
                Portrait(0xFFEFB0, [ResourceIcon.At(Centre)]).Size(204, 204),
                Layers([ProgressBar.Holding([BarText.Fill(34, 0, 6, 0)]).Fill(14, 5, 0, 5), BarIcon.At(Left, -4)]).Height(46),
            ]).Width(204),
            Column(8, [
                Heading("[win_resource_get]").Aligned(Left),
                .. HowToGetTexts,
                Layers([]).Height(8),
                Heading("[win_resource_spend]").Aligned(Left),
                .. WhereToSpendTexts,
            ]).Grow(),
        ]).Grow(),
    ]));
}
