/*
 * Ties an error class to its own set of error types and gives it typed factories. A derived class
 * names itself as TError, so that Create can build and return it. From carries an error over from
 * another set by type name, and Combine folds several errors into one.
 */
using System.Text.Json.Nodes;
using Gaming.Collections.Extensions;

namespace Gaming.ServiceModel.ErrorFlow;

/// <summary>Base for errors that share a set of types.</summary>
public abstract class Error<TErrorType, TError> : ErrorBase
    where TErrorType : ErrorType<TErrorType>, new()
    where TError : Error<TErrorType, TError>, new()
{
    /// <summary>
    /// Replaces the base default, which belongs to the ErrorType set and would fail the cast in the
    /// getter below.
    /// </summary>
    protected Error() => Type = ErrorType<TErrorType>.Unknown;

    public new TErrorType Type
    {
        get => (TErrorType)base.Type;
        set => base.Type = value;
    }

    public static TError Unknown(string reason) => Create(ErrorType<TErrorType>.Unknown, reason, []);

    public static TError Unauthorized(string reason) => Create(ErrorType<TErrorType>.Unauthorized, reason, []);

    public static TError Create(TErrorType type, string reason, JsonObject details) => new() { Type = type, Reason = reason, Details = details };

    /// <summary>Converts the error to this class. Types that it does not know become Unknown.</summary>
    public static TError From(ErrorBase errorBase) => Create(ErrorType<TErrorType>.Parse(errorBase.Type.Type), errorBase.Reason, errorBase.Details);

    /// <summary>Combines several errors: their common type, all reasons, and all details.</summary>
    public static TError Combine(IEnumerable<TError> errors)
    {
        // The errors are read several times below, so a lazy sequence is copied first.
        var all = errors.ToReadOnlyCollection();
        var first = all.FirstOrDefault()?.Type;
        var details = new JsonObject();
        foreach (var error in all) Merge(details, error.Details);
        // Differing types, or no errors at all, give Unknown.
        return Create(
            first is not null && all.All(error => error.Type == first) ? first : ErrorType<TErrorType>.Unknown,
            string.Join(", ", all.Select(error => error.Reason)),
            details);
    }

    static void Merge(JsonObject into, JsonObject from)
    {
        // Objects merge recursively, arrays are joined, and otherwise the later value wins:
        // {"a":[1],"b":1} with {"a":[2],"b":2} gives {"a":[1,2],"b":2}. Values are cloned because
        // a JSON node can have only one parent.
        foreach (var (name, value) in from)
        {
            if (into[name] is JsonObject left && value is JsonObject right) Merge(left, right);
            else if (into[name] is JsonArray items && value is JsonArray more) foreach (var item in more) items.Add(item?.DeepClone());
            else into[name] = value?.DeepClone();
        }
    }
}

public sealed class Error : Error<ErrorType, Error>;
