using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.UI;

namespace Gallery.Pages;

/// <summary>A button that the player has not seen before.</summary>
sealed class NewButtons : Page
{
    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "gallery-cloud"));
        return Words.Layers([new FieldHost(), new Shown()]);
    }

    sealed class Shown : Component
    {
        protected override void OnCreated() => (Object.Survives, _) = (true, Begin());

        static async Task Begin()
        {
            while (!FieldHost.IsPlayable) await Wait.Frame;
            await Wait.Seconds(1);
            UIManager.Instance.Show<IconPresentationWindow>(new IconPresentationWindowArgs(IconUIType.play_level));
        }
    }
}
