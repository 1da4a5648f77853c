/*
 * Keeps value and error apart behind a private constructor; the implicit operators let a method
 * return either one directly.
 */
using System.Diagnostics.CodeAnalysis;

namespace Gaming.ServiceModel.ErrorFlow;

/// <summary>The result of a service call: a value, which may be null, or an error.</summary>
public sealed class ServiceResult<T, TError> where TError : class
{
    ServiceResult(T? value, TError? error) => (Value, Error) = (value, error);

    public T? Value { get; }

    public TError? Error { get; }

    /// <summary>
    /// Depends on Error alone, so Success(null) is a success.
    /// </summary>
    [MemberNotNullWhen(false, nameof(Error))]
    public bool IsSuccess => Error == null;

    public static implicit operator ServiceResult<T, TError>(T? value) => Success(value);

    public static implicit operator ServiceResult<T, TError>(TError error) => Failure(error);

    public static ServiceResult<T, TError> Success(T? value) => new(value, null);

    /// <summary>
    /// A null error would look like a success, so it is rejected here.
    /// </summary>
    public static ServiceResult<T, TError> Failure(TError error) => new(default, error ?? throw new ArgumentNullException(nameof(error)));
}
