using Engine;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Pictures on the field, the lower ones in front.</summary>
sealed class Meadow : Page
{
    public override SceneObject Open() => Layers(
    [
        new Camera { Background = 0x9CCB6B },
        new Figure { Sprite = new("fruit-tree-5") }.Put(-60, 20),
        new Figure { Sprite = new("duck-3") }.Put(0, 60),
        new Figure { Sprite = new("birdhouse-2") }.Put(160, 60),
    ]);
}
