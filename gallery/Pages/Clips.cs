using Engine;
using Qel.Vo;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Ten moments of each clip of a bird, side by side.</summary>
sealed class Clips : Page
{
    public override SceneObject Open()
    {
        var field = Layers([new Camera { Background = 0xB4DE66, Size = 12 }]);
        var row = 0;
        foreach (var name in ArtClips.Birds.Keys.Where(n => n != "sleepy"))
        {
            for (var moment = 0; moment < 10; moment++)
            {
                Show("chicken-3", name, moment, -1750 + moment * 170, row);
                Show("owl-3", name, moment, 150 + moment * 170, row);
            }
            row++;
        }
        return field;

        void Show(string bird, string clip, int moment, float x, int row)
        {
            var puppet = new Puppet { Sprite = new(bird), Clips = ArtClips.Birds };
            puppet.Pose(clip, moment / 10f);
            field.Add(puppet.Put(x, -1040 + row * 148, .5f));
        }
    }
}
