namespace Qel.Vo;

partial class RateUsWindow
{
    readonly ButtonWidget _rateButton = LeafButton("[win_rate_button]");

    public RateUsWindow() => Build(Question(Label("[win_rate_title]", 36), Picture(Art.mossy), 0xFFEFB0, [Line("[win_rate_text]").Aligned(Left)],
        Button("[win_rate_later]").With(new CloseButton()), _rateButton));
}
