/*
 * Puts things over and around a target, taps it in a headless game and checks who hears the click.
 * The first test changes one scene by the name of the case, before the game starts, and counts the
 * clicks of the button. The second stacks a canvas on the screen, a canvas in the world and a
 * collider under one point and switches them off from the front, while Ear notes each click and
 * whether the touch began on the interface.
 */
using Engine;
using static Engine.Words;

namespace Engine.Tests;

/// <summary>A button in the middle of the screen, and something that may cover it.</summary>
public sealed class CoverTests
{
    static Picture Sheet() => new Picture().Fill();

    [Theory]
    [InlineData("nothing", 1)]
    [InlineData("a picture", 0)]
    [InlineData("a clear picture", 0)]
    [InlineData("a picture that lets touches through", 1)]
    [InlineData("a sleeping picture", 1)]
    [InlineData("a picture that is switched off", 1)]
    [InlineData("a picture beside it", 1)]
    [InlineData("a picture behind it", 1)]
    [InlineData("a picture on a canvas in front", 0)]
    [InlineData("a picture on a canvas behind", 1)]
    [InlineData("a picture on a canvas that is switched off", 1)]
    [InlineData("a picture in a group that lets touches through", 1)]
    [InlineData("a picture in a group that does not answer", 0)]
    [InlineData("a picture that a mask cuts away", 1)]
    [InlineData("its own label", 1)]
    [InlineData("its own label and a group above that does not answer", 0)]
    [InlineData("another button", 0)]
    public void A_button_clicks_only_when_nothing_covers_it(string cover, int expected)
    {
        var clicks = 0;
        var button = new Button().Size(200, 60);
        button.Click += () => clicks++;
        var group = new CanvasGroup();
        // The button is the first child, so what a case adds to place comes after it in the tree
        // and lies in front. group stands above the button, and only one case changes it.
        var place = Layers([button]).With(group);
        var canvas = new Canvas { Order = 5 }.Holding([place]);
        var more = new SceneObject();
        switch (cover)
        {
            case "nothing": break;
            case "a picture": place.Add(Sheet()); break;
            case "a clear picture": place.Add(new Picture { Alpha = 0 }.Fill()); break;
            case "a picture that lets touches through": place.Add(new Picture { LetsTouchesThrough = true }.Fill()); break;
            case "a sleeping picture": place.Add(Sheet().Hidden()); break;
            case "a picture that is switched off": place.Add(new Picture { Enabled = false }.Fill()); break;
            // The picture reaches from 200 to 400 right of the centre and the button only to 100,
            // so they do not meet.
            case "a picture beside it": place.Add(new Picture().At(Side.Centre, 300, 0).Size(200, 60)); break;
            case "a picture behind it": place.Add(Sheet()); place.Children[^1].Index = 0; break;
            case "a picture on a canvas in front": more.Add(new Canvas { Order = 6 }.Holding([Sheet()])); break;
            case "a picture on a canvas behind": more.Add(new Canvas { Order = 4 }.Holding([Sheet()])); break;
            case "a picture on a canvas that is switched off": more.Add(new Canvas { Order = 6, Enabled = false }.Holding([Sheet()])); break;
            case "a picture in a group that lets touches through": place.Add(Layers([Sheet()]).With(new CanvasGroup { BlocksTouches = false })); break;
            // A group that does not answer still covers what lies behind it, unlike one whose
            // BlocksTouches is false.
            case "a picture in a group that does not answer": place.Add(Layers([Sheet()]).With(new CanvasGroup { Interactable = false })); break;
            case "a picture that a mask cuts away": place.Add(new SceneObject(new Mask(), [new Picture().Size(900, 600)]).At(Side.TopLeft).Size(100, 100)); break;
            // The sheet is a child of the button, so a tap on it counts as one on the button.
            case "its own label": button.Holding([Sheet()]); break;
            case "its own label and a group above that does not answer": button.Holding([Sheet()]); group.Interactable = false; break;
            case "another button": place.Add(new Button().Size(200, 60)); break;
            // A name in the data that has no case here fails instead of testing an uncovered
            // button.
            default: throw new InvalidOperationException(cover);
        }
        using var game = new HeadlessHost(() => new SceneObject(null, [canvas, more]));
        game.Tap(button);
        Assert.Equal(expected, clicks);
        Assert.Empty(game.Errors);
    }

    sealed class Ear(List<string> lines, string name) : Component, ITouched
    {
        public void OnPointerClick(Touch touch) => lines.Add($"{name} {touch.BeganOnInterface}");
    }

    [Fact]
    public void Everything_under_a_point_is_listed_and_a_covered_collider_is_told_too()
    {
        var lines = new List<string>();
        var bird = new SceneObject(new Ear(lines, "bird")) { Name = "bird" }.Attach(new Collider { Size = new(2, 2) });
        var bubble = new WorldCanvas().Holding([new SceneObject(new Ear(lines, "bubble"), [Sheet()]) { Name = "bubble" }.Size(200, 200)]);
        var shade = new Canvas().Holding([new SceneObject(new Ear(lines, "shade"), [Sheet()]) { Name = "shade" }.Fill()]);
        using var game = new HeadlessHost(() => new SceneObject(null, [new Camera(), bird, bubble, shade]));
        game.Run();

        Assert.Equal(["shade", "bubble", "bird"], Names());
        game.Tap(shade);
        // The bubble is not told, since the shade in front takes the click for the interface. The
        // collider is told as well, and BeganOnInterface lets it tell such a touch from one in the
        // open field.
        Assert.Equal(["shade True", "bird True"], lines);

        shade.Object.Active = false;
        game.Tap(bird);
        Assert.Equal(["bubble True", "bird True"], lines[2..]);
        bubble.Object.Active = false;
        game.Tap(bird);
        Assert.Equal(["bird False"], lines[4..]);

        string[] Names()
        {
            var names = new List<string>();
            // A hit may be a sheet, so the name comes from the nearest Ear at or above it, and
            // neighbouring hits with the same name are joined. A hit with no Ear above it would
            // throw here.
            foreach (var hit in Input.HitsAt(Screen.Size / 2)) if (hit.Object.FindUp<Ear>()!.Object.Name is var name && names.LastOrDefault() != name) names.Add(name);
            return [.. names];
        }
    }
}
