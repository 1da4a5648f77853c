using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>The icon of a trip with its name below or beside it.</summary>
public sealed class IngameActivityLogoLoader : Component
{
    const float IconSize = 66, SmallIconSize = 48;

    readonly Picture _logo = Icon(default, IconSize);
    readonly Text _name = Label("", 20);
    readonly TranslatableText _word = new() { _isUpdateOnStart = false };

    /// <summary>In a width below 140, the name has room for two lines.</summary>
    internal IngameActivityLogoLoader(float width = 210)
    {
        var isNarrow = width < 140;
        if (isNarrow) _name.Size = 18;
        Build(Layers([
            _logo.At(Top),
            _name.Aligned(Top).With(_word).At(Top, 0, IconSize - 4).Size(width, isNarrow ? 48 : 26),
        ]).Size(width, IconSize + (isNarrow ? 44 : 22)).With(new CanvasGroup { BlocksTouches = false }));
    }

    IngameActivityLogoLoader(SceneObject row) => Build(row.Holding([_logo.Size(SmallIconSize, SmallIconSize), _name.With(_word)]).With(new CanvasGroup { BlocksTouches = false }));

    /// <summary>Places the name beside the icon, since it would look like a button of the HUD below it.</summary>
    internal static IngameActivityLogoLoader Line() => new(Row(4, []));

    public void LoadLogo(IngameActivityType ingameActivityType)
    {
        _logo.Sprite = UIStorage.Instance.GetIngameActivityIcon(ingameActivityType) ?? default;
        _word.SetKey(ingameActivityType.GetEventName());
    }
}
