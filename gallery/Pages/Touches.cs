using Engine;
using static Engine.Side;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Everything that can be pressed, dragged or scrolled: buttons, lists inside lists, bars, a drop-down, and birds on the field.</summary>
sealed class Touches : Page
{
    const uint Brown = 0x5A3327;

    readonly Text _said = new() { Content = "Press something", Size = 22, Colour = Brown };
    int _presses;

    public override SceneObject Open() => Layers([
        new Camera { Background = 0x9CCB6B },
        Bird("duck-3", -110), Bird("bluejay-2", 10), Bird("owl-2", 70), Bird("duck-4", 230),
        new Canvas().Holding([
            Sheet(_said).At(Top, 0, 16).Size(420, 48),
            Sheet(Buttons()).At(Left, 210, -60).Size(260, 400),
            Sheet(List()).At(Right, 24, -60).Size(420, 400),
        ]),
    ]);

    static Picture Sheet(SceneObject content) => new Picture { Sprite = new("ui-box"), Slice = 24 }.Holding([content]);

    SceneObject Buttons()
    {
        var bar = Bar();
        var more = Button("Fill the bar", "ui-button-primary");
        more.Click += () => bar.Value = bar.Value >= 1 ? 0 : bar.Value + .2f;
        return Column(14, [
            more,
            bar,
            Button("Another", "ui-button-secondary"),
            Off(Button("Does not answer", "ui-button-disabled")),
            Choice(),
        ]).Fill(20);
    }

    Button Button(string text, string face)
    {
        var button = new Button().Holding([new Picture { Sprite = new(face), Slice = 24 }.Fill(), new Text { Content = text, Size = 20, Outline = 0x1B4B82 }]).Height(56);
        button.Click += () => Say(text);
        return button;
    }

    static Button Off(Button button)
    {
        button.Interactable = false;
        return button;
    }

    static Slider Bar()
    {
        var filling = new Picture { Sprite = new("ui-fill-leaf"), Slice = 10 }.Fill(4);
        return Piece(new Slider { Filling = filling, Value = .4f }, [new Picture { Sprite = new("ui-trough"), Slice = 16 }.Fill(), filling]).Height(30);
    }

    DropDown Choice()
    {
        var caption = new Text { Size = 20, Outline = 0x1B4B82 };
        var choice = Piece(new DropDown
        {
            Caption = caption,
            Options = ["Spring", "Summer", "Autumn", "Winter", "Madagascar", "Atlantis"],
            Line = option => new Button().Holding([new Picture { Sprite = new("ui-slot"), Slice = 24 }.Fill(), new Text { Content = option, Size = 18, Colour = Brown }]).Height(44),
        }, [new Picture { Sprite = new("ui-button-secondary"), Slice = 24 }.Fill(), caption]).Height(56);
        choice.Changed += chosen => Say(choice.Options[chosen]);
        return choice;
    }

    SceneObject List() => Scroll(Column(10, [.. Enumerable.Range(1, 12).Select(Line)])).Fill(16);

    SceneObject Line(int number)
    {
        if (number == 3) return Scroll(Row(8, [.. Enumerable.Range(1, 9).Select(n => (SceneObject)Egg(n))])).Height(90);
        return Button($"Line {number}", "ui-button-secondary");
    }

    Button Egg(int number)
    {
        var egg = new Button().Holding([new Picture { Sprite = new("ui-slot"), Slice = 24 }.Fill(), new Text { Content = $"{number}", Size = 24, Colour = Brown }]).Size(90, 90);
        egg.Click += () => Say($"Egg {number}");
        return egg;
    }

    SceneObject Bird(string name, float x) =>
        new Figure { Sprite = new(name) }.Put(x, 300, .6f).With(new Collider(), new Ear { Heard = () => Say(name) });

    void Say(string what) => _said.Content = $"{what} ({++_presses})";

    /// <summary>Hops when it is pressed, unless interface covers it.</summary>
    sealed class Ear : Component, ITouched
    {
        public required Action Heard { get; init; }

        public void OnPointerDown(Touch touch) => Object.Scale = new(touch.BeganOnInterface ? .6f : .7f);
        public void OnPointerUp(Touch touch) => Object.Scale = new(.6f);

        public void OnPointerClick(Touch touch)
        {
            if (!touch.BeganOnInterface) Heard();
        }
    }
}
