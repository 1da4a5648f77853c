using System.Numerics;
using Engine;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Input fields: a short line, a number, a password, several lines.</summary>
sealed class Typing : Page
{
    const float Width = 400, Pad = 10;

    public override SceneObject Open() => Layers(
    [
        new Camera { Background = 0xFFF0D6 },
        Field("A name of up to 20 letters", 1, new() { Text = new(), MostLetters = 20 }).Put(0, -200),
        Field("A number", 1, new() { Text = new(), Kind = InputKind.Number }).Put(0, -130),
        Field("A password", 1, new() { Text = new(), Kind = InputKind.Password }).Put(0, -60),
        Field("What went wrong?", 5, new() { Text = new(), ManyLines = true }).Put(0, 60),
    ]);

    // Centres the field on its position.
    static InputField Field(string hint, int lines, InputField field)
    {
        var size = new Vector2(Width, lines * 26);
        var corner = (size / 2 + new Vector2(Pad)) / 102.4f;
        field.Hint = new Text { Content = hint };
        foreach (var (text, colour) in ((Text, uint)[])[(field.Text, 0x5A3327), (field.Hint, 0xC9A58F)])
        {
            (text.Size, text.Colour, text.Align, text.Order) = (20, colour, Side.TopLeft, 1);
            text.Size(size.X, size.Y).Put(-size.X / 2, -size.Y / 2);
        }
        var paper = new Shape { Points = [-corner, new(-corner.X, corner.Y), corner, -corner, corner, new(corner.X, -corner.Y)] };
        return field.With(new Collider { Size = corner * 2 }).Holding([paper, field.Hint, field.Text]);
    }
}
