using Engine;
using Qel.Vo;
using Qel.Vo.Configs;

namespace Gallery.Pages;

/// <summary>All dialog lines with a picture or film; a press brings the next one. --dialog names the text to begin with (such as dlg_0_6_1).</summary>
sealed class Dialogs : PlacePage
{
    protected override async Task Play(SceneObject guide)
    {
        var wanted = Told("WRENFIELD_DIALOG");
        var lessons = Scene.First<TutorialManager>()!;
        foreach (var line in TutorialDialogConfigStorage.Instance.Data.SkipWhile(line => wanted != null && line.label != $"[{wanted}]").Where(line => wanted != null || line.icon_tag + line.animation_tag != ""))
        {
            lessons.StartTutorial(new TutorialSimpleDialog(line.level_id, line.group_id));
            await Wait.Until(() => !lessons.IsAnyTutorialNow);
        }
    }
}
