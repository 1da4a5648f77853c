namespace Qel.Vo.UI.RewardAnimation;

partial class AnimationBuilder
{
    readonly Canvas _canvas = new() { Order = (int)AnimationInfo.OrderSortingType.Front };
    readonly FallbackTarget _fallbackTarget;
    readonly ExperienceDuplicateAnimationTarget _experienceDuplicate;

    public AnimationBuilder()
    {
        var bar = new XPRadialBar { _updateManually = true };
        var group = new CanvasGroup { Interactable = false, BlocksTouches = false };
        _experienceDuplicate = new(bar, group);
        Build(new SceneObject(_canvas,
        [
            _fallbackTarget = new FallbackTarget().At(Bottom, 0, -60),
            .. Guest(OffscreenTargetType.Camp, Icon(Art.icon_home, 110), BottomLeft, 110, 110),
            .. Guest(OffscreenTargetType.Trailer, Icon(Art.trailer, 230), BottomRight, 190, 150),
            .. Guest(OffscreenTargetType.Balloon, Icon(Art.balloon, 230), TopRight, 170, 200),
            bar.With(group, _experienceDuplicate).Hidden(),
        ]).With(new DefaultAnimationEventsListener()));
    }

    // A target that waits outside the screen and slides in. x and y are measured from the corner to its middle.
    static SceneObject[] Guest(OffscreenTargetType type, Picture looks, Side corner, float x, float y)
    {
        var (outside, inside) = (Layers([]).Size(0, 0).At(corner, -150, y), Layers([]).Size(0, 0).At(corner, x, y));
        looks.LetsTouchesThrough = true;
        looks.At(corner, -150, y).Object.Rect.Pivot = new(.5f);
        return [outside, inside, looks.With(new OffScreenAnimationTarget { Type = type, Path = new() { Start = outside, End = inside } })];
    }
}
