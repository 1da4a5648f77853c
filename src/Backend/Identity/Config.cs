namespace Gaming.Facade.Configuration;

sealed record Config : IConfig
{
    public TimeSpan InitialLoginRequestTimeout { get; init; } = TimeSpan.FromSeconds(3);

    public uint InitialLoginRetryCount { get; init; } = 1;

    public TimeSpan InitialLoginRetryInterval { get; init; } = TimeSpan.FromSeconds(1);

    public ValidationResult Validate() => ValidationResult.Valid;
}

public static class Extensions
{
    /// <summary>Limit for the first guest login.</summary>
    public static IFacadeConfigurationV1 WithInitialLoginRequestTimeout(this IFacadeConfigurationV1 configuration, TimeSpan initialLoginRequestTimeout) =>
        configuration.Configure<Config>(config => config with { InitialLoginRequestTimeout = initialLoginRequestTimeout });
}
