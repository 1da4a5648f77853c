namespace Qel.Vo.Utils;

/// <summary>An error under the caller's message, with the stack trace of the one that it wraps.</summary>
public sealed class RethrowException(Exception baseException, string? overrideMessage)
    : Exception(string.IsNullOrEmpty(overrideMessage) ? baseException.Message : overrideMessage, baseException)
{
    public override string? StackTrace => InnerException!.StackTrace;
}
