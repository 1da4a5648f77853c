namespace Qel.Vo.UI;

partial class YourPetsWindow
{
    readonly Text _birdPointsText = Heading("128");
    readonly UIListPool<YourPetsWindowTab> _tabsPool = new(() => new YourPetsWindowTab(), Row(12, []));
    readonly UIListPool<YourPetsWindowCard> _cardsPool = new(() => new YourPetsWindowCard(), new SceneObject(new Stack { Gap = 14, Align = Left }).Fill());
    readonly Scroll _cards;

    public YourPetsWindow() => Build(Page("[win_birds_title]", 1120, 530, [
        Layers([
            Layers([Pill(), _birdPointsText.Fill(40, 0, 14, 4), Icon(Art.icon_bird_points, 50).At(Left, -8, -2)]).At(TopLeft, 10, -34).Size(116, 46),
            Shelf(_tabsPool),
        ]).Height(118),
        _cards = Shelf(_cardsPool).Height(284),
    ]));
}
