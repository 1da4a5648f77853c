using System.Numerics;
using Engine;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Fields to type in: a line, several lines, a number, a password.</summary>
sealed class Typing : Page
{
    public override SceneObject Open() => Layers(
    [
        new Camera { Background = 0xFFF0D6 },
        Field("A name of up to 20 letters", 1, new() { Text = new(), MostLetters = 20 }, -200),
        Field("A number", 1, new() { Text = new(), Kind = InputKind.Number }, -120),
        Field("A password", 1, new() { Text = new(), Kind = InputKind.Password }, -40),
        Field("What went wrong?", 4, new() { Text = new(), ManyLines = true }, 40),
    ]);

    static SceneObject Field(string hint, int lines, InputField field, float y)
    {
        var (width, height) = (400f, lines * 26f + 10);
        (field.Text.Size, field.Text.Colour, field.Text.Align) = (20, 0x5A3327, lines > 1 ? Side.TopLeft : Side.Left);
        field.Hint = new Text { Content = hint, Size = 20, Colour = 0xC9A58F, Align = Side.TopLeft };
        field.Text.Size(width, height);
        field.Object.Position = new Vector3(-width / 2, -y, 0) / 102.4f;
        if (lines > 1) field.Text.Object.Position = new Vector3(0, 0, 0); else field.Text.Object.Position = new Vector3(0, -height / 2, 0) / 102.4f;
        var (w, h) = (width / 102.4f, height / 102.4f);
        var paper = new Shape { Colour = 0xFFFFFF, Points = [default, new(w, 0), new(w, -h), default, new(w, -h), new(0, -h)] };
        return field.With(new Collider { Size = new(w, h), Centre = new(w / 2, -h / 2) }).Holding([paper, field.Hint, field.Text]);
    }
}
