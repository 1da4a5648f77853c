using Engine;
using static Engine.Words;

namespace Gallery;

/// <summary>The list of pages at the left, and the chosen one.</summary>
sealed class Album(Page first) : Component
{
    readonly SceneObject _place = Layers([]);
    SceneObject? _shown;

    protected override void OnCreated()
    {
        var list = Column(2, []);
        foreach (var page in Page.All)
        {
            var button = new Button().Holding([new Text { Content = page.Name, Size = 15, Align = Side.Left }.Fill(8, 2, 8, 2)]).Size(170, 24);
            button.Click += () => Show(page);
            list.Add(button);
        }
        Object.Add(_place, new Canvas { Order = 1000 }.Holding([Scroll(list).At(Side.TopLeft, 8, 8).Size(180, 700)]));
        Show(first);
    }

    void Show(Page page)
    {
        _shown?.Destroy();
        _shown = page.Open();
        _place.Add(_shown);
    }
}
