namespace Gaming.Facade;

/// <summary>The way to all online services.</summary>
public static class GamingServices
{
    public static GamingServicesV1 V1 { get; } = new();
}
