using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;

namespace Gaming.Facade.Operations;

/// <summary>Reads one file.</summary>
public static class ReadFile<T>
{
    public delegate Task<T> ReadAsync(Stream stream);

    public delegate Task OnSucceeded(File<T> result);

    public delegate Task OnNotFound();

    internal sealed record Input(string Path, ReadAsync ReadAsync);

    internal sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Input>
    {
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> stateHolder, Input input) => new Operation.Started(config, input);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded, OnNotFound>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnNotFound onNotFound, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onNotFound, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => result => wrap(() => callback(result));

        protected override OnNotFound Wrap(OnNotFound callback, CallbackWrapper wrap) => () => wrap(() => callback());

        internal sealed class Started(Config config, Input input) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnNotFound onNotFound)
            {
                var path = new Folder(config.AppDataPath!).At(input.Path);
                if (!File.Exists(path)) await onNotFound();
                else await onSucceeded(await Task.Run(() => OpenFile.ReadAsync(path, (_, stream) => input.ReadAsync(stream))));
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnNotFound onNotFound) => Callbacks.Throw(exception);
        }
    }
}
