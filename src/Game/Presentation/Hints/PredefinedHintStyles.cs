/*
 * Builds the animated texts of hints from two tables, one with colour styles and one with
 * factories for each hint type. GetHint returns a factory, so a hint is created only when the
 * caller invokes it. Rising or Cheer then sets the timing and the path, and Template adds the text
 * in its colours. Styles are created once per instance and shared, while each hint gets its own
 * animation and text. The caller still sets the content and the place before the animation starts.
 */
namespace Qel.Vo;

/// <summary>The colours and templates of all floating hints.</summary>
public sealed class PredefinedHintStyles
{
    /// <summary>
    /// Field initializers run before the constructor body, so the Default entry can share this
    /// instance with the fallback for unknown keys.
    /// </summary>
    readonly HintStyleData _fallbackStyle = Style("plain", 0xFFFFFF, 0xFFF1D6, 0x512C22);
    readonly Dictionary<HintStyle, HintStyleData> _hintStyles;
    readonly Dictionary<GameplayContextHintType, Func<TextAnimation>> _hintTypes;

    public PredefinedHintStyles()
    {
        _hintStyles = new()
        {
            [HintStyle.Default] = _fallbackStyle,
            [HintStyle.Red] = Style("red", 0xFFE3D8, 0xFF8D6E, 0x6E1A36),
            [HintStyle.Yellow] = Style("yellow", 0xFFFCD6, 0xFFDF55, 0x8A4A17),
            [HintStyle.Blue] = Style("blue", 0xE6FCFF, 0x7FD6F5, 0x1B4B82),
            [HintStyle.Green] = Style("green", 0xF4FBB0, 0xB4E04E, 0x1F5B3F),
            [HintStyle.Purple] = Style("purple", 0xFFFFFF, 0xD3B6FA, 0x392566),
        };
        _hintTypes = new()
        {
            [GameplayContextHintType.Score] = () => Rising(30, HintStyle.Yellow),
            [GameplayContextHintType.ResourceCount] = () => Rising(30, HintStyle.Default),
            [GameplayContextHintType.Common] = TextAnimationTemplate,
            [GameplayContextHintType.MergeX5] = () => Cheer(HintStyle.Yellow, 3.4f),
            [GameplayContextHintType.MergeWithBonus] = () => Cheer(HintStyle.Purple, 1.9f),
            [GameplayContextHintType.AnimalSpawn] = () => Rising(34, HintStyle.Yellow),
        };
    }

    /// <summary>Shows sentences, which stay longer than numbers.</summary>
    public Func<TextAnimation> TextAnimationTemplate => () => Rising(26, HintStyle.Default, seconds: 2.2f);

    /// <summary>
    /// Does not return null: a value without an entry, such as (HintStyle)99, logs a warning and
    /// gets the plain style.
    /// </summary>
    public HintStyleData GetStyle(HintStyle style)
    {
        if (_hintStyles.TryGetValue(style, out var found)) return found;
        Log.Warning($"[{nameof(GameplayHints)}] There is no defined style for key: {style}");
        return _fallbackStyle;
    }

    public Func<TextAnimation> GetHint(GameplayContextHintType type)
    {
        if (_hintTypes.TryGetValue(type, out var found)) return found;
        Log.Warning($"[{nameof(GameplayHints)}] There is no defined hint for key: {type}");
        return TextAnimationTemplate;
    }

    /// <summary>
    /// The material made here is shared by the hints of its style, so changing its properties for
    /// one hint would change the others too. Assign another material to the text instead.
    /// </summary>
    static HintStyleData Style(string name, Colour top, Colour bottom, Colour ink) => new(top, bottom, new($"hint {name}") { Outline = ink, Shadow = ink });

    // The text starts small, so that it pops up before it rises.
    TextAnimation Rising(float size, HintStyle style, float seconds = 1.3f) =>
        Template(new TextAnimation { _animationTime = seconds, _distance = .7f, _timeBeforeFadeout = seconds - .4f, _shiftPosition = new(0, .9f, 0) }, size, style, .6f);

    // The heights differ, since both cheers can appear at once over the same tile.
    TextAnimation Cheer(HintStyle style, float height) =>
        Template(new MergeTextAnimation { _animationTime = 1.5f, _distance = .8f, _timeBeforeFadeout = .7f, _maxVectorAngle = 12, _timeBeforeStartFireworks = .35f, _shiftPosition = new(0, height, 0) }, 40, style, 0);

    TextAnimation Template(TextAnimation animation, float size, HintStyle style, float startScale)
    {
        var look = GetStyle(style);
        var text = new Text { Size = size, Wraps = false, Material = look.Material, Letters = look.GetGradientData(), LetsTouchesThrough = true };
        // Only the start size: PlayAnimation scales the text up to _maxScale, from .6 for Rising
        // and from 0 for Cheer.
        text.Object.Scale = new(startScale);
        (animation._text, animation._targetTransform) = (text, text.Object);
        // As a child, the text follows when PlayAnimation shifts the whole hint, and can then move
        // and grow by itself.
        animation.Object.Add(text);
        return animation;
    }
}
