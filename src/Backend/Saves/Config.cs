namespace Gaming.Facade.Configuration;

/// <summary>Whether the last request reached the cloud.</summary>
public enum Presence { Offline, Online }

sealed record Config : IConfig
{
    static readonly Func<Presence, Task> Nobody = _ => Task.CompletedTask;

    public TimeSpan LocalSaveCooldown { get; init; } = TimeSpan.FromSeconds(1);

    public TimeSpan CloudSaveCooldown { get; init; } = TimeSpan.FromSeconds(10);

    public Func<Presence, Task> OnPresenceChange { get; init; } = Nobody;

    public bool IgnoreNetworkFailures { get; init; } = true;

    public ValidationResult Validate() => ValidationResult.Valid;
}

public static class Extensions
{
    public static IFacadeConfigurationV1 WithLocalSaveCooldown(this IFacadeConfigurationV1 configuration, TimeSpan localSaveCooldown) =>
        configuration.Configure<Config>(config => config with { LocalSaveCooldown = localSaveCooldown });

    public static IFacadeConfigurationV1 WithCloudSaveCooldown(this IFacadeConfigurationV1 configuration, TimeSpan cloudSaveCooldown) =>
        configuration.Configure<Config>(config => config with { CloudSaveCooldown = cloudSaveCooldown });

    /// <summary>Reports uploads that fail without a network as errors.</summary>
    public static IFacadeConfigurationV1 WithNetworkFailures(this IFacadeConfigurationV1 configuration) =>
        configuration.Configure<Config>(config => config with { IgnoreNetworkFailures = false });

    /// <summary>Treats uploads that fail without a network as successful, since the next save tries again.</summary>
    public static IFacadeConfigurationV1 WithoutNetworkFailures(this IFacadeConfigurationV1 configuration) =>
        configuration.Configure<Config>(config => config with { IgnoreNetworkFailures = true });

    public static IFacadeConfigurationV1 WithPresenceChangeCallback(this IFacadeConfigurationV1 configuration, Func<Presence, Task> cb) =>
        configuration.Configure<Config>(config => config with { OnPresenceChange = cb });
}
