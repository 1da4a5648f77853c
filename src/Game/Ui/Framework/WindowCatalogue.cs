namespace Qel.Vo;

/// <summary>Lists the windows that have a template.</summary>
static class WindowCatalogue
{
    internal static void List()
    {
        Add<GameSceneUI>();
        Add<SceneChangingWindow>();
        Add<SellItemWindow>();
        Add<TermsOfUseWindow>();
    }

    static void Add<T>() where T : Window, new() => Store.Add(new Dictionary<string, Func<T>> { [UIExtension.GetWindowAttribute(typeof(T))!.TemplatePath] = () => new() });
}
