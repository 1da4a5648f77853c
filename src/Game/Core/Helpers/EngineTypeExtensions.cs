namespace Qel.Vo;

/// <summary>Helpers for lists and pictures in windows.</summary>
public static class EngineTypeExtensions
{
    /// <summary>Scrolls to a part of the list without animation.</summary>
    public static void SnapTo(this Scroll scroll, IPart target) => scroll.Place = scroll.PlaceOf(target);

    /// <summary>Whether the whole part is visible. A hidden edge of a few pixels does not count.</summary>
    public static bool IsInView(this Scroll scroll, IPart target)
    {
        var (seen, part, edge) = (scroll.Object.Rect.WorldArea, target.Object.Rect.WorldArea, new Vector2(4));
        return seen.Contains(part.Min + edge) && seen.Contains(part.Max - edge);
    }

    /// <summary>Scrolls to a part of the list with an animation, which also runs while game time is stopped.</summary>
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
