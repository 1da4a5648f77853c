namespace Qel.Vo;

/// <summary>Registers the widgets that can be shown over things on the field.</summary>
static class HudTemplates
{
    internal static void List()
    {
        Add(() => new HudArrow());
        Add(() => new HudConfirmPopup());
        Add(() => new IngameActivityTradePopup());
    }

    static void Add<T>(Func<T> template) where T : HudItem => Store.Add(new Dictionary<string, Func<T>> { [PathAttributeHelper.PathOf(typeof(T))] = template });
}
