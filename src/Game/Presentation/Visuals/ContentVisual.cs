namespace Qel.Vo;

/// <summary>A picture whose parts are shown or hidden by the content of the thing.</summary>
public sealed class ContentVisual : SpriteRendererActorVisual
{
    Sprite _whole;

    /// <summary>Returns the style rules for the current content, such as "#egg-3{display:none}".</summary>
    public required Func<string> Rules { internal get; init; }

    public override void LoadAdditionalSpriteLoaders()
    {
        base.LoadAdditionalSpriteLoaders();
        _whole = _visual!.Sprite;
        UpdateParts();
    }

    public void UpdateParts()
    {
        if (_whole.Name == null || !_visual.IsAlive()) return;
        var rules = Rules();
        _visual.Sprite = rules == "" ? _whole : _whole.In(rules);
    }

    /// <summary>Returns rules that hide all parts with numbers above count.</summary>
    internal static string UpTo(int count, string part, int parts)
    {
        var rules = "";
        for (var i = Math.Max(count, 0) + 1; i <= parts; i++) rules += $"#{part}-{i}{{display:none}}";
        return rules;
    }
}
