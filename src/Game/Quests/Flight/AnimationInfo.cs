namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Describes a flight: the reward, its start and the number of pictures.</summary>
public struct AnimationInfo(Enum resource)
{
    const float ExperienceDelay = .8f;

    public enum OrderSortingType { Back = 200, Front = 499 }

    public AnimationInfo(Enum resource, Vector2 startScreenPosition) : this(resource) => StartScreenPosition = startScreenPosition;

    /// <summary>A resource, or an object of the field.</summary>
    public Enum Resource { get; set; } = resource;

    /// <summary>The start of the flight, in pixels.</summary>
    public Vector2 StartScreenPosition { get; set; } = ScreenHelper.ScreenCenter;

    public int Amount { get; set; } = 1;
    public float Delay { get; set; } = resource is ResourceType.CampExp ? ExperienceDelay : 0;

    /// <summary>A target that slides in from the edge of the screen, used instead of the reward's counter.</summary>
    public OffscreenTargetType OffscreenTarget { get; set; }

    /// <summary>True when the camp slides in as the target.</summary>
    public bool FliesHome { readonly get => OffscreenTarget == OffscreenTargetType.Camp; set => OffscreenTarget = value ? OffscreenTargetType.Camp : default; }

    public int SortingType { get; set; } = (int)OrderSortingType.Front;

    /// <summary>Effects that fly along, as paths.</summary>
    public IReadOnlyList<string> Vfx { get; set; } = [];

    /// <summary>True when the picture is already visible, so it does not pop up first.</summary>
    public bool SkipScaleStage { get; set; }

    /// <summary>The part that shows the reward before. It is hidden when the flight starts.</summary>
    public SceneObject? ObjectToDisable { get; set; }

    public readonly int GetSortingOrder() => SortingType;

    public override readonly string ToString() => $"Key: {Resource}";
}
