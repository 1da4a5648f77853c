namespace Qel.Vo;

/// <summary>The settings for one flight of drops.</summary>
public sealed class WaterGroupLaunchParams
{
    public int DropsCount { get; set; }

    /// <summary>The water in each drop.</summary>
    public int DropPower { get; set; }

    public int FirstDropExtraPower { get; set; }
    public Vector3 StartPosition { get; set; }

    public WaterGroupLaunchParams Duplicate() => (WaterGroupLaunchParams)MemberwiseClone();
}
