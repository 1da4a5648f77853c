namespace Qel.Vo.AI;

/// <summary>The picture of an item in a bird's beak. It swings while the bird moves.</summary>
public sealed class CarriedItem : Component
{
    const float Size = .62f, Held = .8f;

    readonly Puppet _picture;

    internal CarriedItem(Enum type)
    {
        var look = ActorsStorage.Instance.GetStorageData(type);
        var percent = (int)ActorConfigStorage.Instance.GetActorConfig(type)?.Params.GetParam("bird_item_scale");
        _picture = new() { Sprite = look?.GetFieldSprite() ?? default, Clips = WaterSkeletonAnimator.Clips, Material = Daylight.MaterialOf(look?.GetIcon()) };
        Object.Add(_picture);
        Object.Scale = new(Size * (percent > 0 ? percent / 100f : 1));
    }

    /// <summary>Drops the picture in a curve and scales it to the size of the real thing.</summary>
    internal Tween Land(Vector3 from, Vector3 to, float height, float seconds)
    {
        (Object.Angles, Object.Scale) = (default, new(MathF.Abs(Object.Scale.X)));
        _picture.Layer = SortingLayers.Drag;
        _picture.Clear();
        _picture.MoveTo(default, seconds);
        this.ScaleTo(1, seconds);
        return this.MoveAlong(share => Vector3.Lerp(from, to, share) + new Vector3(0, 4 * height * share * (1 - share), 0), seconds).Ease(Ease.Linear);
    }

    protected override void OnCreated()
    {
        // Places the picture so that the beak holds its upper end.
        var top = (_picture.Bounds.Max.Y - _picture.Object.WorldPosition.Y) / Math.Max(Size, .01f);
        _picture.Object.Position = new(0, -top * Held, 0);
        _picture.Play(WaterSkeletonAnimator.AnimalCollectedSpawnAnimation);
        _picture.Queue(WaterSkeletonAnimator.AnimalDragAnimation, loop: true);
    }
}
