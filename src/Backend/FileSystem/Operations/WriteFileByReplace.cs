using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;

namespace Gaming.Facade.Operations;

/// <summary>Replaces a file as a whole and adds it to the index.</summary>
public static class WriteFileByReplace
{
    public delegate Task WriteAsync(Stream stream);

    public delegate Task OnSucceeded();

    internal sealed record Input(string Path, WriteAsync WriteAsync, string? KeepReplacedAs);

    internal sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Input>
    {
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> stateHolder, Input input) => new Operation.Started(config, input);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => () => wrap(() => callback());

        internal sealed class Started(Config config, Input input) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded)
            {
                if (input.Path.AsSpan().ContainsAny('\r', '\n')) throw new ArgumentException("A file name cannot hold a line break.", nameof(input));
                var folder = new Folder(config.AppDataPath!);
                await folder.ChangeAsync(async () =>
                {
                    await folder.ReplaceAsync(input.Path, stream => input.WriteAsync(stream), input.KeepReplacedAs);
                    var index = await folder.ReadIndexAsync();
                    var entries = index.Append(input.Path).Concat(input.KeepReplacedAs is { } kept ? [kept] : []).Distinct().ToList();
                    if (entries.Count > index.Count) await folder.WriteIndexAsync(entries);
                    return true;
                });
                await onSucceeded();
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded) => Callbacks.Throw(exception);
        }
    }
}
