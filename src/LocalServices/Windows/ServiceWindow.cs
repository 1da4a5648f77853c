using Engine;
using Nuvi.Sketch;
using Qel.Events;
using Qel.Vo.Configs;
using Qel.Vo.Events;
using static Engine.Side;
using static Engine.Words;

namespace LocalServices.Windows;

/// <summary>A small window in front of everything, for services that ask the player something.</summary>
static class ServiceWindow
{
    internal const uint Brown = 0x5A3327, Tan = 0x8A5F4B;

    /// <summary>The distance of the rows from the edge of the panel, and from each other.</summary>
    internal const float Edge = 48, Gap = 16;

    const uint Leaf = 0x1F5B3F, Water = 0x1B4B82, Night = 0x1E2B4A;
    const int Front = 30000;

    /// <summary>Shows a question and returns the answer, or the default when the game ends or the player leaves the place. Windows behind it get no keys meanwhile.</summary>
    internal static async Task<T?> Ask<T>(Func<Action<T?>, Component> question)
    {
        var answer = new TaskCompletionSource<T?>();
        var window = question(given => answer.TrySetResult(given));
        // Ends before the place is saved for the last time, because what is bought or earned later would be lost with it.
        window.On<SceneLoadingEvent>(_ => Close());
        Scene.AllOpen[^1].Root.Add(window.Object);
        App.Quitting += Close;
        UIManager.Instance.SetManualLock(true);
        try { return await answer.Task; }
        finally
        {
            App.Quitting -= Close;
            UIManager.Instance.SetManualLock(false);
            window.Object.Destroy();
        }

        void Close() => answer.TrySetResult(default);
    }

    internal static SceneObject Panel(float width, float height, ReadOnlySpan<SceneObject?> rows) => Layers(
    [
        new Canvas { Order = Front }.Holding(
        [
            new Picture { Sprite = new("plain"), Slice = 1, Colour = Night, Alpha = .58f }.Fill(),
            Fitted(8, new Picture { Sprite = new("ui-panel"), Slice = 56, IsOpaque = true }.Size(width, height).Holding([Column(Gap, rows).Fill(Edge)]).Object),
        ]),
    ]);

    internal static string Translate(string key) => LocalizationManager.Instance.Translate(key);

    internal static Text Say(string text, float size, uint colour) => new() { Content = text, Size = size, LeastSize = 14, Colour = colour };

    internal static Button Yes(Button button, string label) => Candy(button, "ui-button-primary", label, Leaf);

    internal static Button No(Button button, string label) => Candy(button, "ui-button-secondary", label, Water);

    static Button Candy(Button button, string face, string label, uint ink) =>
        button.Holding([new Picture { Sprite = new(face), Slice = 24 }.Fill(), new Text { Content = label, Size = 22, LeastSize = 14, Outline = ink }.Fill(14, 5, 14, 11)]);
}
