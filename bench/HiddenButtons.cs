using System.Numerics;
using Engine;
using Qel.Vo.UI.RewardAnimation;

namespace Bench;

/// <summary>Finds buttons that a press would reach although a panel hides them.</summary>
static class HiddenButtons
{
    // The share of a corner that its rounding may leave open.
    const float Rounding = .3f;

    // A paler panel shows what lies behind it.
    const float Opaque = .9f;

    /// <summary>Tries a place on each panel that takes no touches. Returns the first button that a press there would reach, or null. Moves the pointer to that place.</summary>
    public static string? Find(Random luck, Action<Vector2> point)
    {
        foreach (var panel in Scene.All<Picture>())
        {
            if (panel is not { Slice: > 0, Alpha: 1 }) continue;
            var (area, corner) = (panel.Object.Rect.WorldArea, new Vector2(panel.Slice * Screen.Scale * Rounding));
            var place = area.Min + corner + (area.Size - 2 * corner) * new Vector2(luck.NextSingle(), luck.NextSingle());
            if (FindBehind(panel, place) == null) continue;
            // Some panels let the second tap of a double tap through, but only where the first one was.
            point(place);
            return panel.IsAlive() ? FindBehind(panel, place) : null;
        }
        return null;
    }

    static string? FindBehind(Picture panel, Vector2 place) =>
        LetsTouchesThrough(panel, place) && ButtonAt(place) is { } button && Canvases.IsBehind(button.Object, panel.Object) && !Belongs(panel, button)
            ? $"a press on \"{panel.Sprite.Name}\" in {panel.Object.FindUp<Nuvi.Sketch.Window>()?.GetType().Name ?? "no window"} reaches \"{button.Object.FindBelow<Text>()?.Content}\" behind it"
            : null;

    // Whether a panel can be seen at a place, but takes no touches there. On the field it need not, and what flies to a counter is soon gone.
    static bool LetsTouchesThrough(Picture panel, Vector2 place)
    {
        var isOpen = panel.LetsTouchesThrough;
        for (var part = panel.Object; part != null; part = part.Parent)
        {
            if (part.Find<CanvasGroup>() is { Enabled: true } group)
            {
                if (group.Alpha < Opaque) return false;
                isOpen |= !group.BlocksTouches;
            }
            if (part.Find<WorldCanvas>() != null || part.Find<AnimationBuilder>() != null || (part.Find<Mask>() is { Enabled: true } || part.Find<Scroll>() != null) && !part.Rect.Holds(place)) return false;
        }
        return isOpen;
    }

    // Only what is drawn can be hidden, unlike the invisible button round the words of a lesson.
    static Button? ButtonAt(Vector2 place) =>
        Input.HitsAt(place) is [{ Canvas: not null, Object: var hit }, ..] && hit.Find<Drawn>() != null && hit.FindUp<Button>() is { Interactable: true } button && CanvasGroup.Answers(button.Object) ? button : null;

    // A panel inside a button, or beside it like a flag on its edge.
    static bool Belongs(Picture panel, Button button) => panel.Object.Parent == button.Object.Parent || panel.Object.FindUp<Button>() == button;
}
