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
    public Vector2 StartScreenPosition { get; set; } = Screen.Size / 2;

    public int Amount { get; set; } = 1;
    public float Delay { get; set; } = resource is ResourceType.CampExp ? ExperienceDelay : 0;

    /// <summary>It is seen already, so it need not pop up first.</summary>
    public bool SkipScaleStage { get; set; }

    public int SortingType { get; set; } = (int)OrderSortingType.Front;

    public readonly int GetSortingOrder() => SortingType;

    public override readonly string ToString() => $"Key: {Resource}";
}
