namespace Qel.Vo.UI.RewardAnimation;

/// <summary>What flies to its counter, from where, and how much of it is seen.</summary>
public struct AnimationInfo(Enum resource)
{
    const float ExperienceDelay = .8f;

    public enum OrderSortingType { Back = 200, Front = 499 }

    public AnimationInfo(Enum resource, Vector2 startScreenPosition) : this(resource) => StartScreenPosition = startScreenPosition;

    /// <summary>A resource, or a thing or bird as it looks on the field.</summary>
    public Enum Resource { get; set; } = resource;

    /// <summary>In pixels.</summary>
    public Vector2 StartScreenPosition { get; set; } = ScreenHelper.ScreenCenter;

    public int Amount { get; set; } = 1;
    public float Delay { get; set; } = resource is ResourceType.CampExp ? ExperienceDelay : 0;

    /// <summary>Something that comes in from the edge of the screen to fetch it, in place of its counter.</summary>
    public OffscreenTargetType OffscreenTarget { get; set; }

    public int SortingType { get; set; } = (int)OrderSortingType.Front;

    /// <summary>Paths of effects that fly along.</summary>
    public IReadOnlyList<string> Vfx { get; set; } = [];

    /// <summary>It is seen already, so it need not pop up first.</summary>
    public bool SkipScaleStage { get; set; }

    /// <summary>What shows it until it sets off.</summary>
    public SceneObject? ObjectToDisable { get; set; }

    public readonly int GetSortingOrder() => SortingType;

    public override readonly string ToString() => $"Key: {Resource}";
}
