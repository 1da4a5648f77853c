namespace Qel.Vo;

/// <summary>What windows do with lists and pictures.</summary>
public static class EngineTypeExtensions
{
    /// <summary>Brings a part of a list into view at once.</summary>
    public static void SnapTo(this Scroll scroll, IPart target) => scroll.Place = scroll.PlaceOf(target);

    /// <summary>Whether a part of a list can be seen, at least its middle.</summary>
    public static bool IsInView(this Scroll scroll, IPart target) => scroll.Object.Rect.WorldArea.Contains(target.Object.Rect.WorldArea.Centre);

    /// <summary>Brings it into view little by little; it goes on while game time stands still.</summary>
    public static Tween ScrollTo(this Scroll scroll, IPart target, float duration)
    {
        Vector2 from = default, to = default;
        return Tween.Value(scroll, () => 0, share => scroll.Place = Vector2.Lerp(from, to, share), 1, duration)
            .Unscaled().OnBegin(() => (from, to) = (scroll.Place, scroll.PlaceOf(target)));
    }

    public static void SetSpriteWithNativeSize(this Picture image, Sprite sprite)
    {
        image.Sprite = sprite;
        image.Size(sprite.Size.X, sprite.Size.Y);
    }
}
