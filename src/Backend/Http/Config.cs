using System.Collections.Immutable;

namespace Gaming.Facade.Configuration;

/// <summary>Can change the headers of a request.</summary>
public delegate Task<ImmutableDictionary<string, string>> HeaderProcessor(ImmutableDictionary<string, string> headers);

sealed record Config : IConfig
{
    static readonly HeaderProcessor Unchanged = Task.FromResult;

    public Uri ServerUrl { get; init; } = new("http://localhost/");

    public uint DefaultRetryCount { get; init; } = 3;

    public TimeSpan DefaultRetryInterval { get; init; } = TimeSpan.FromSeconds(3);

    public TimeSpan DefaultRequestTimeout { get; init; } = TimeSpan.FromSeconds(10);

    public HeaderProcessor HeaderProcessor { get; init; } = Unchanged;

    public ValidationResult Validate() => ValidationResult.Valid;
}

public static class Extensions
{
    public static IFacadeConfigurationV1 WithServerUrl(this IFacadeConfigurationV1 configuration, Uri url) =>
        configuration.Configure<Config>(config => config with { ServerUrl = url });

    public static IFacadeConfigurationV1 WithDefaultRetryCount(this IFacadeConfigurationV1 configuration, uint defaultRetryCount) =>
        configuration.Configure<Config>(config => config with { DefaultRetryCount = defaultRetryCount });

    public static IFacadeConfigurationV1 WithDefaultRetryInterval(this IFacadeConfigurationV1 configuration, TimeSpan defaultRetryInterval) =>
        configuration.Configure<Config>(config => config with { DefaultRetryInterval = defaultRetryInterval });

    public static IFacadeConfigurationV1 WithHeadersProcessor(this IFacadeConfigurationV1 configuration, HeaderProcessor headerProcessor) =>
        configuration.Configure<Config>(config => config with { HeaderProcessor = headerProcessor });
}
