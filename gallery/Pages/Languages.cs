using Engine;
using Qel.Vo;
using Qel.Vo.Configs;
using Qel.Vo.Storage;
using static Engine.Side;
using static Engine.Words;
using static Qel.Vo.Look;

namespace Gallery.Pages;

/// <summary>Texts that stay on the screen while the language changes, by itself or by a press.</summary>
sealed class Languages : Page
{
    const float SecondsEach = 2;

    readonly Turner _turner = new();

    public override SceneObject Open()
    {
        LocalizationManager.Instance.Show(TextFiles.Read());
        LocalizationManager.Instance.ChangeLanguage(Language.EN);
        ActorCatalogue.List();
        AssetCatalogue.List();
        return Layers(
        [
            new Camera { Background = 0x9CCB6B },
            new Canvas().Holding([
                Box([Column(6, [.. LocalizationManager.IngameLanguages.Select(Choice)]).Fill(14)]).At(Left, 20).Size(236, 690),
                Question().At(Centre, -60, 0),
                Box([Column(8, [.. Resources()]).Fill(18)]).At(Right, 20).Size(330, 690),
            ]),
            _turner,
        ]);
    }

    SceneObject Choice(LanguageInfo info)
    {
        var button = Touch([new Picture { Sprite = Art.ui_slot, Slice = 24 }.Fill(), Line(info.LanguageName)]).Height(49);
        button.Click += () =>
        {
            _turner.Enabled = false;
            LocalizationManager.Instance.ChangeLanguage(info.Language);
        };
        return button;
    }

    static SceneObject Question()
    {
        var window = Popup("[win_saves_title]", 560, 600,
        [
            Name("[cloud_save_confirm_remote_title]"),
            Line("[cloud_save_confirm_remote_body]"),
            Line("[save_lost_body]"),
            Note("[info_on_click_static_object_id_34]"),
            Line("[dlg_0_40_1]"),
            Row(12, [Button("[cloud_save_confirm_remote_button]"), LeafButton("[cloud_save_confirm_upload_button]")]),
            Row(12, [Button("[save_lost_button]"), LeafButton("[save_merge_window_cloud_save_button]")]),
        ]);
        window.Children[0].Active = false;                // the dimmed game behind it
        return Layers([window]).Size(600, 690);
    }

    static IEnumerable<SceneObject?> Resources() =>
        from resource in Enum.GetValues<ResourceType>()
        let icon = UIStorage.Instance.GetStorageData(resource)
        where icon != null
        select Row(12, [Icon(icon.Value, 38), Line(ResourcesHelpers.GetObjectName(resource)).Aligned(Left).Grow()]).Height(42);

    sealed class Turner : Component, IFrame
    {
        int _shown;

        public void OnFrame()
        {
            var due = (int)(Clock.RealSeconds / SecondsEach) % LocalizationManager.IngameLanguages.Count;
            if (due == _shown) return;
            LocalizationManager.Instance.ChangeLanguage(LocalizationManager.IngameLanguages[_shown = due].Language);
        }
    }
}
