using Engine;
using Qel.Vo;
using Qel.Vo.UI;
using static Engine.Side;
using static Engine.Words;
using static Qel.Vo.Look;

namespace Gallery.Pages;

/// <summary>A whole window over the field: pages, cards that scroll, a closed one, prices and badges, in every size of the screen.</summary>
sealed class Market : Page
{
    static readonly (string Name, Sprite Icon, Goods[] Goods)[] _pages =
    [
        ("Eggs", new("nest"), [
            new("Warm nest", "A bird hatches", new("nest-eggs"), 250, new("ui-card-gold")),
            new("Wooden chest", "6 surprises", new("chest-1"), 900),
            new("Crystal bed", "40 crystals", new("crystals-3"), 75, new("ui-card-water")),
            new("Apple tree", "Gives apples", new("fruit-tree-3"), 9, Closed: true),
        ]),
        ("Chests", new("chest"), [.. Enumerable.Range(1, 9).Select(n => new Goods($"Chest {n}", $"{n} surprises", new($"chest-{n}"), n * 300))]),
        ("Houses", new("birdhouse"), [.. Enumerable.Range(1, 8).Select(n => new Goods($"House {n}", "A place to sleep", new($"birdhouse-{n}"), n * 450, Closed: n > 5))]),
        ("Today", new("plant-4"), [new("Flower bush", "Blooms for a week", new("flower-bush-4"), 120)]),
        ("Journey", new("icon-map"), []),
    ];

    readonly Pool<Ware> _cards;
    readonly Tab[] _tabs;
    readonly Scroll _list;

    public Market()
    {
        _tabs = [.. _pages.Select(page => new Tab(page.Name, page.Icon))];
        _list = Shelf(_cards = Pool(Row(12, []), () => new Ware()));
    }

    public override SceneObject Open()
    {
        for (var i = 0; i < _tabs.Length; i++)
        {
            var page = i;
            _tabs[i].Button.Click += () => Turn(page);
        }
        Turn(0);
        return Layers([
            new Camera { Background = 0x5BB7D6, Size = 5 },
            Island.Make(12, 6),
            new Canvas().Holding([
                Look.Page("Bird Market", 950, 600, [
                    Row(6, [.. _tabs]),
                    _list.Height(308),
                    Row(12, [
                        Row(8, [Line("New goods in"), Heading("05:12:40")]).Grow(),
                        Button([Icon(new("icon-crystal")), Label("Crystals")]).Width(220),
                    ]),
                ]),
            ]),
        ]);
    }

    void Turn(int page)
    {
        var goods = _pages[page].Goods;
        _cards.Show(goods.Length);
        for (var i = 0; i < goods.Length; i++) _cards[i].Show(goods[i]);
        for (var i = 0; i < _tabs.Length; i++) _tabs[i].Face.Sprite = new(i == page ? "ui-tab-on" : "ui-tab-off");
        _list.Place = new(0, 1);
    }

    sealed record Goods(string Name, string Line, Sprite Picture, int Price, Sprite Card = default, bool Closed = false);

    sealed class Tab : Component
    {
        internal Tab(string name, Sprite icon) => Build(Button = Touch([
            Face = Tab(new("ui-tab-off")),
            Row(6, [Icon(icon, 38), Label(name, 18)]).Fill(6, 4, 6, 4),
            Badge([Label("2", 16)]).At(TopRight, -4, -8),
        ]).Size(158, 60));

        internal Button Button { get; }
        internal Picture Face { get; }
    }

    sealed class Ware : Component
    {
        readonly Picture _card, _picture, _lock;
        readonly Text _name, _line, _price, _level;
        readonly SceneObject _buy, _closed;

        internal Ware() => Build(_card = Card(new("ui-card-leaf"), [
            _picture = Picture(default).At(Top, 0, 20).Size(150, 146),
            _lock = Icon(new("icon-lock"), 56).At(TopRight, 14, 16),
            _name = Name("").At(Top, 0, 176).Size(176, 28),
            _line = Note("").At(Top, 0, 204).Size(176, 22),
            _closed = Row(6, [Note("From level"), _level = Heading("")]).At(Bottom, 0, 26),
            _buy = LeafButton([Icon(new("icon-coin")), _price = Label("", 24)]).At(Bottom, 0, 12).Width(172),
        ]));

        internal void Show(Goods goods)
        {
            (_name.Content, _line.Content, _picture.Sprite) = (goods.Name, goods.Line, goods.Picture);
            _price.Content = _level.Content = $"{goods.Price}";
            _card.Sprite = goods.Closed ? new("ui-card-idle") : goods.Card.Name == null ? new("ui-card-leaf") : goods.Card;
            _picture.Alpha = goods.Closed ? .5f : 1;
            (_lock.Object.Active, _closed.Active, _buy.Active) = (goods.Closed, goods.Closed, !goods.Closed);
        }
    }
}
