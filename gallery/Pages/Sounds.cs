using Engine;
using static Engine.Side;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Every sound. Music fades over into the next piece, and stops when it is pressed again.</summary>
sealed class Sounds : Page
{
    const uint Brown = 0x5A3327;
    const float Fade = 2;

    Engine.Playing? _music;
    string _name = "";

    public override SceneObject Open()
    {
        var pieces = Speaker.Recordings.Book.Names.Select(name => (Name: name, Speaker.Recordings.Book.Find(name)!.IsMusic)).ToList();
        return Layers([
            new Camera { Background = 0x9CCB6B },
            new Canvas().Holding([
                Sheet("Effects", pieces.Where(piece => !piece.IsMusic).Select(piece => Button(piece.Name, () => new Sound(piece.Name).Play()))).At(TopLeft, 200, 8).Size(790, 704),
                Sheet("Music and ambience", pieces.Where(piece => piece.IsMusic).Select(piece => Button(piece.Name, () => Turn(piece.Name)))).At(TopRight, 8, 8).Size(266, 704),
            ]),
        ]);
    }

    static Picture Sheet(string title, IEnumerable<Button> buttons)
    {
        SceneObject[] all = [.. buttons.Select(button => button.Object)];
        return new Picture { Sprite = new("ui-box"), Slice = 24 }.Holding([
            new Text { Content = title, Size = 20, Colour = Brown }.At(Top, 0, 12),
            Scroll(Grid(all.Length > 40 ? 3 : 1, 4, all)).Fill(14, 44, 14, 14),
        ]);
    }

    static Button Button(string name, Action play)
    {
        var button = new Button().Holding([new Picture { Sprite = new("ui-slot"), Slice = 24 }.Fill(), new Text { Content = name, Size = 13, LeastSize = 9, Wraps = false, Colour = Brown }.Fill(8, 0, 8, 0)]).Size(236, 32);
        button.Click += play;
        return button;
    }

    void Turn(string name)
    {
        _music?.FadeTo(0, Fade);
        _music = name == _name && _music is { IsOver: false } ? null : new Sound(name).Play(0, loop: true);
        _music?.FadeTo(1, Fade);
        _name = _music == null ? "" : name;
    }
}
