using Engine;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Regular levels can be drawn here: choose ground or a thing at the right, then paint. Saved ones are played from the next start on.</summary>
sealed class Levels : Page
{
    public override SceneObject Open()
    {
        var (field, camera) = (new SceneObject(), new Camera { Size = 7.5f });
        return Layers([camera, field, new Canvas().Holding([new EditorPlayground(field, camera).Fill()])]);
    }
}
