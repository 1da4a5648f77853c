namespace Qel.Vo;

/// <summary>Effects that come so often that they are kept and played again.</summary>
public enum VFXType
{
    [Path("Prefabs/VFX/FX_Bubble")] BubblePop,
    [Path("Prefabs/VFX/FX_BonusMerge")] BonusMerge,
    [Path("Prefabs/VFX/FX_UI_DiscoveryClaim")] DiscoveryClaim,
}
