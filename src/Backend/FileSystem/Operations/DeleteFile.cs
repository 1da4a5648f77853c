using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;

namespace Gaming.Facade.Operations;

/// <summary>Deletes a file and removes it from the index.</summary>
public static class DeleteFile
{
    public delegate Task OnSucceeded();

    public delegate Task OnNotFound();

    internal sealed record Input(string Path);

    internal sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Input>
    {
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> stateHolder, Input input) => new Operation.Started(config, input);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded, OnNotFound>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnNotFound onNotFound, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onNotFound, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => () => wrap(() => callback());

        protected override OnNotFound Wrap(OnNotFound callback, CallbackWrapper wrap) => () => wrap(() => callback());

        internal sealed class Started(Config config, Input input) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnNotFound onNotFound)
            {
                var folder = new Folder(config.AppDataPath!);
                var found = await folder.ChangeAsync(async () =>
                {
                    var path = folder.At(input.Path);
                    var exists = File.Exists(path);
                    if (exists) File.Delete(path);
                    await folder.WriteIndexAsync((await folder.ReadIndexAsync()).Where(entry => entry != input.Path));
                    return exists;
                });
                await (found ? onSucceeded() : onNotFound());
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnNotFound onNotFound) => Callbacks.Throw(exception);
        }
    }
}
