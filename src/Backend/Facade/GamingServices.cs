namespace Gaming.Facade;

/// <summary>Entry point of all online services.</summary>
public static class GamingServices
{
    public static GamingServicesV1 V1 { get; } = new();
}
