namespace Qel.Vo;

/// <summary>One flight of drops.</summary>
public sealed class WaterGroupLaunchParams
{
    public int DropsCount { get; set; }

    /// <summary>Water in each.</summary>
    public int DropPower { get; set; }

    public int FirstDropExtraPower { get; set; }
    public Vector3 StartPosition { get; set; }

    public WaterGroupLaunchParams Duplicate() => (WaterGroupLaunchParams)MemberwiseClone();
}
