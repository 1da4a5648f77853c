namespace Gaming.Facade.Configuration;

/// <summary>The settings of all modules, one immutable record each.</summary>
public interface IFacadeConfiguration<TSelf> : IConfig where TSelf : IFacadeConfiguration<TSelf>
{
    delegate TConfig ConfigureDelegate<TConfig>(TConfig config);

    /// <summary>A copy in which one module's record is changed.</summary>
    TSelf Configure<TConfig>(ConfigureDelegate<TConfig> configure) where TConfig : class, IConfig, new();

    /// <summary>A module's record, or its defaults when they are valid.</summary>
    TConfig TryGet<TConfig>() where TConfig : class, IConfig, new();
}

public interface IFacadeConfigurationV1 : IFacadeConfiguration<IFacadeConfigurationV1>;
