namespace Qel.Vo;

/// <summary>A wing that demonstrates a gesture.</summary>
public abstract class TutorialFinger : TutorialContextObject
{
    // The position of the wing's tip, as a share of its picture.
    static readonly Vector2 _tip = new(30 / 200f, 200 / 230f);

    protected readonly CanvasGroup _group = new() { BlocksTouches = false };
    protected readonly Picture _finger = Piece(new Picture { Sprite = Art.point_wing }).Size(120, 138);
    protected readonly SceneObject _place;

    protected TutorialFinger()
    {
        Build(new SceneObject(new OverlayCanvasSortingOrder(SortOrderGroup.Tutorial, 2), [_place = Layers([_finger]).At(Centre).Size(0, 0).With(_group)]));
        _finger.Object.Rect.Pivot = _tip;
    }

    protected override void OnEnabled() => Run(Show());

    protected abstract IEnumerator<Wait> Show();
}
