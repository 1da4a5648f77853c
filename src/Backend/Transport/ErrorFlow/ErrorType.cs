using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Gaming.ServiceModel.ErrorFlow;

/// <summary>Base for a set of error types, with one shared instance per name.</summary>
public abstract class ErrorType<TDerived> : ErrorTypeBase where TDerived : ErrorType<TDerived>, new()
{
    static readonly ConcurrentDictionary<string, TDerived> KnownErrorTypes = new();

    public static TDerived Unknown => RegisterErrorType(nameof(Unknown));

    public static TDerived Unauthorized => RegisterErrorType(nameof(Unauthorized));

    /// <summary>The type with this name, or Unknown.</summary>
    public static TDerived Parse(string? type)
    {
        // Runs the static initialiser of the class, which registers its types.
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
