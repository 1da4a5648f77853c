using Engine;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>An editor for regular levels: choose ground or a thing at the right, then paint. The game uses saved levels from its next start on.</summary>
sealed class Levels : Page
{
    public override SceneObject Open()
    {
        var (field, camera) = (new SceneObject(), new Camera { Size = 7.5f });
        return Layers([camera, field, new Canvas().Holding([new EditorPlayground(field, camera).Fill()])]);
    }
}
