using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Gaming.ServiceModel.ErrorFlow;

/// <summary>A family of kinds, with one shared instance for each name.</summary>
public abstract class ErrorType<TDerived> : ErrorTypeBase where TDerived : ErrorType<TDerived>, new()
{
    static readonly ConcurrentDictionary<string, TDerived> KnownErrorTypes = new();

    public static TDerived Unknown => RegisterErrorType(nameof(Unknown));

    public static TDerived Unauthorized => RegisterErrorType(nameof(Unauthorized));

    /// <summary>The kind of this name, or the unknown one.</summary>
    public static TDerived Parse(string? type)
    {
        // A family's kinds are static members of its class: they exist only once that class was initialised.
        RuntimeHelpers.RunClassConstructor(typeof(TDerived).TypeHandle);
        return type switch
        {
            nameof(Unauthorized) => Unauthorized,
            not null when KnownErrorTypes.TryGetValue(type, out var known) => known,
            _ => Unknown,
        };
    }

    protected static TDerived RegisterErrorType(string? type) =>
        KnownErrorTypes.GetOrAdd(string.IsNullOrEmpty(type) ? nameof(Unknown) : type, name => new() { Type = name });
}

public sealed class ErrorType : ErrorType<ErrorType>;
