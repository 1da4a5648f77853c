/*
 * Groups the service model's failures under ServiceModelException, so that one catch clause covers
 * them, while each derived class carries the object that caused it.
 */
using Gaming.ServiceModel.Abstractions;

namespace Gaming.ServiceModel.Abstractions.Exceptions;

public class ServiceModelException : Exception
{
    public ServiceModelException() { }

    public ServiceModelException(string? message, Exception? inner = null) : base(message, inner) { }
}

public sealed class InvalidContractException(Type contractType, string message, Exception? inner = null) : ServiceModelException(message, inner)
{
    public Type ContractType { get; } = contractType;
}

/// <summary>
/// Without a message, the runtime's default text is used, which does not name the operation.
/// </summary>
public sealed class UnknownOperationException(Operation operation, string? message = null) : ServiceModelException(message)
{
    public Operation Operation { get; } = operation;
}

public sealed class UnknownRestrictionException(Restriction restriction, string? message = null) : ServiceModelException(message)
{
    public Restriction Restriction { get; } = restriction;
}
