namespace Qel.Vo;

/// <summary>Has pictures drawn on all cores before they are shown, each once, so that neither a place that opens nor a new thing makes the game wait.</summary>
static class FieldPictures
{
    static readonly Dictionary<Sprite, Task> _drawn = [];

    internal static Task Draw(Sprite sprite) => _drawn.TryGetValue(sprite, out var drawing) ? drawing : _drawn[sprite] = Drawing.Prepare([sprite]);
}
