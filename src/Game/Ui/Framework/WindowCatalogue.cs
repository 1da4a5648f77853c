namespace Qel.Vo;

/// <summary>Lists the windows that have a template.</summary>
static class WindowCatalogue
{
    internal static void List()
    {
        Add<BatterySavePopup>();
        Add<ComingSoonWindow>();
        Add<GameSceneUI>();
        Add<GeneralTwoButtonPopup>();
        Add<InfoWidget>();
        Add<LanguageWindow>();
        Add<MainInfoPanelWindow>();
        Add<MergeActorLabelWidget>();
        Add<ProcessLockWidget>();
        Add<SceneChangingWindow>();
        Add<SellItemWindow>();
        Add<SettingsWindow>();
        Add<StoreWindow>();
        Add<TermsOfUseWindow>();
    }

    static void Add<T>() where T : Window, new() => Store.Add(new Dictionary<string, Func<T>> { [UIExtension.GetWindowAttribute(typeof(T))!.TemplatePath] = () => new() });
}
