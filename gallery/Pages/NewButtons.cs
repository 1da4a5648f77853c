using Engine;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.UI;

namespace Gallery.Pages;

/// <summary>A button of the HUD with the mark that new buttons have.</summary>
sealed class NewButtons : PlacePage
{
    protected override async Task Play(SceneObject guide)
    {
        await Wait.Seconds(1);
        UIManager.Instance.Show<IconPresentationWindow>(new IconPresentationWindowArgs(IconUIType.play_level));
    }
}
