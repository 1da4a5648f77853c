using Engine;
using static Engine.Words;

namespace Gallery;

/// <summary>The list of pages, and the chosen one beside it. Tab hides the list; Page Up and Page Down change the page.</summary>
sealed class Album(Page first) : Component, IFrame
{
    readonly SceneObject _place = Layers([]);
    readonly List<Picture> _marks = [];
    readonly Canvas _list = new() { Order = 1000 };
    SceneObject? _shown;
    int _page;

    protected override void OnCreated()
    {
        var lines = Column(1, [.. Page.All.Select(Line)]);
        lines.Get<Stack>().Align = Side.Top;
        Object.Add(_place, _list.Holding([new Picture { Sprite = new("ui-box"), Slice = 24 }.At(Side.TopLeft, 8, 8).Size(176, 704).Holding([Scroll(lines).Fill(14)])]));
        Show(Page.All.Index().First(page => page.Item == first).Index);
    }

    public void OnFrame()
    {
        if (Input.IsTyping) return;
        if (Input.WentDown(ConsoleKey.Tab)) _list.Object.Active ^= true;
        if (Input.WentDown(ConsoleKey.PageDown)) Show((_page + 1) % Page.All.Count);
        if (Input.WentDown(ConsoleKey.PageUp)) Show((_page + Page.All.Count - 1) % Page.All.Count);
    }

    SceneObject Line(Page page, int index)
    {
        var mark = new Picture { Sprite = new("ui-slot"), Slice = 24 }.Fill().Hidden();
        _marks.Add(mark);
        var line = new Button().Holding([mark, new Text { Content = page.Name, Size = 15, Colour = 0x5A3327, Align = Side.Left }.Fill(10, 0, 4, 0)]).Height(28);
        line.Click += () => Show(index);
        return line;
    }

    void Show(int page)
    {
        _marks[_page].Object.Active = false;
        _marks[_page = page].Object.Active = true;
        _shown?.Destroy();
        _place.Add(_shown = Page.All[page].Open());
    }
}
