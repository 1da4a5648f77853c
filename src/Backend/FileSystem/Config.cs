namespace Gaming.Facade.Configuration;

sealed record Config : IConfig
{
    /// <summary>Folder for all files of the client. It must exist.</summary>
    public string? AppDataPath { get; init; }

    public ValidationResult Validate() => new(ValidationFailure.IfEmpty(AppDataPath, nameof(AppDataPath)));
}

public static class Extensions
{
    public static IFacadeConfigurationV1 WithAppDataPath(this IFacadeConfigurationV1 configuration, string appDataPath) =>
        configuration.Configure<Config>(config => config with { AppDataPath = appDataPath });
}
