namespace Qel.Vo.Utils;

/// <summary>Wraps an exception under another message, but keeps its stack trace.</summary>
public sealed class RethrowException(Exception baseException, string? overrideMessage)
    : Exception(string.IsNullOrEmpty(overrideMessage) ? baseException.Message : overrideMessage, baseException)
{
    public override string? StackTrace => InnerException!.StackTrace;
}
