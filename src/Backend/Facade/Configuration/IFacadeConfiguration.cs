namespace Gaming.Facade.Configuration;

/// <summary>Settings of all modules, one immutable record each.</summary>
public interface IFacadeConfiguration<TSelf> : IConfig where TSelf : IFacadeConfiguration<TSelf>
{
    delegate TConfig ConfigureDelegate<TConfig>(TConfig config);

    /// <summary>Returns a copy with a changed record for one module.</summary>
    TSelf Configure<TConfig>(ConfigureDelegate<TConfig> configure) where TConfig : class, IConfig, new();

    /// <summary>The record of a module, or its defaults. Throws when these are not valid.</summary>
    TConfig TryGet<TConfig>() where TConfig : class, IConfig, new();
}

public interface IFacadeConfigurationV1 : IFacadeConfiguration<IFacadeConfigurationV1>;
