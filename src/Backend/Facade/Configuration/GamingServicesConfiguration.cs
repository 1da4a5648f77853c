using System.Collections.Immutable;

namespace Gaming.Facade.Configuration;

public sealed class GamingServicesConfiguration : IFacadeConfigurationV1
{
    readonly ImmutableDictionary<Type, IConfig> _data;

    public GamingServicesConfiguration() : this(ImmutableDictionary<Type, IConfig>.Empty) { }

    GamingServicesConfiguration(ImmutableDictionary<Type, IConfig> data) => _data = data;

    public IFacadeConfigurationV1 Configure<TConfig>(IFacadeConfiguration<IFacadeConfigurationV1>.ConfigureDelegate<TConfig> configure) where TConfig : class, IConfig, new()
    {
        ArgumentNullException.ThrowIfNull(configure);
        var current = _data.GetValueOrDefault(typeof(TConfig)) as TConfig ?? new();
        return new GamingServicesConfiguration(_data.SetItem(typeof(TConfig), configure(current)));
    }

    public TConfig TryGet<TConfig>() where TConfig : class, IConfig, new()
    {
        if (_data.TryGetValue(typeof(TConfig), out var stored)) return (TConfig)stored;
        var defaults = new TConfig();
        var result = defaults.Validate();
        if (result.IsValid) return defaults;
        throw new InvalidOperationException($"GamingServices V1 are not configured properly: [{result}]. Call GamingServices.V1.Configure before using them.");
    }

    public ValidationResult Validate() => new(_data.Values.SelectMany(config => config.Validate().Failures));
}
