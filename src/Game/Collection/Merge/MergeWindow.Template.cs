namespace Qel.Vo;

partial class MergeWindow
{
    readonly Text _birdPointsText = Heading("128"), _discoveredText = Heading("12");
    readonly UIListPool<MergeWindowTab> _tabs = new(() => new MergeWindowTab(), Row(12, []));
    readonly UIListPool<YourPetsWindowCard> _cardsPool = new(() => new YourPetsWindowCard(), Row(14, []));
    readonly Scroll _cards;

    public MergeWindow() => Build(Page("[win_birds_title]", 1120, 530, [
        Layers([
            Counted(Art.icon_bird_points, _birdPointsText).At(TopLeft, 10, -34),
            Counted(Art.surprise_1, _discoveredText).At(TopLeft, 140, -34),
            Shelf(_tabs),
        ]).Height(118),
        _cards = Shelf(_cardsPool).Height(284),
    ]));

    static SceneObject Counted(Sprite icon, Text amount) => Layers([Pill(), amount.Fill(40, 0, 14, 4), Icon(icon, 50).At(Left, -8, -2)]).Size(116, 46);
}
