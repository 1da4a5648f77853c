using System.Collections.Immutable;
using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;

namespace Gaming.Facade.Operations;

/// <summary>Reads every file of the folder whose name matches. The reader may be called for several files at once.</summary>
public static class ReadFilesByPattern<T>
{
    public delegate Task<T> ReadAsync(string fileName, Stream stream);

    public delegate Task OnSucceeded(ImmutableList<File<T>> result);

    internal sealed record Input(string Pattern, ReadAsync ReadAsync);

    internal sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Input>
    {
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> stateHolder, Input input) => new Operation.Started(config, input);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => result => wrap(() => callback(result));

        internal sealed class Started(Config config, Input input) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded)
            {
                var files = await Task.Run(() => Task.WhenAll(new Folder(config.AppDataPath!).Matching(input.Pattern)
                    .Select(path => OpenFile.ReadAsync(path, (name, stream) => input.ReadAsync(name, stream)))));
                await onSucceeded([.. files]);
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded) => Callbacks.Throw(exception);
        }
    }
}
