namespace Qel.Vo;

/// <summary>Effects that are frequent enough to be pooled.</summary>
public enum VFXType
{
    [Path("Prefabs/VFX/FX_Bubble")] BubblePop,
    [Path("Prefabs/VFX/FX_BonusMerge")] BonusMerge,
    [Path("Prefabs/VFX/FX_UI_DiscoveryClaim")] DiscoveryClaim,
}
