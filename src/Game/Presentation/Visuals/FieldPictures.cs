namespace Qel.Vo;

/// <summary>Renders pictures on all cores before they are shown, each one once, so that new places and things do not stop the game.</summary>
static class FieldPictures
{
    static readonly Dictionary<Sprite, Task> _drawn = [];

    internal static Task Draw(Sprite sprite) => _drawn.TryGetValue(sprite, out var drawing) ? drawing : _drawn[sprite] = Drawing.Prepare([sprite]);
}
