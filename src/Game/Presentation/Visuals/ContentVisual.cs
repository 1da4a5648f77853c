namespace Qel.Vo;

/// <summary>A picture whose parts come and go with what the thing holds.</summary>
public sealed class ContentVisual : SpriteRendererActorVisual
{
    Sprite _whole;

    /// <summary>How the picture differs now: "#egg-3{display:none}", or other colours.</summary>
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

    /// <summary>Hides those parts whose numbers are higher.</summary>
    internal static string UpTo(int count, string part, int parts)
    {
        var rules = "";
        for (var i = Math.Max(count, 0) + 1; i <= parts; i++) rules += $"#{part}-{i}{{display:none}}";
        return rules;
    }
}
