using System.Text;
using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;

namespace Gaming.Facade.Operations;

/// <summary>Writes the newest save to its file, and keeps the previous one.</summary>
internal static class FlushToFile
{
    public delegate Task OnSucceeded();

    internal sealed record Input;

    internal sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Input>
    {
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> stateHolder, Input input) => new Operation.Started(stateHolder, facade);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => () => wrap(() => callback());

        internal sealed class Started(IStateHolder<State> stateHolder, IFacadeV1 facade) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded)
            {
                await facade.EnsureLoadedAsync(stateHolder);
                var state = stateHolder.State;
                var (bytes, sum) = await Task.Run(() =>
                {
                    var file = SaveFile.Write(new() { ClientId = state.ClientId, Revision = state.CurrentRevision, Payload = state.CurrentData });
                    return (file, SaveFiles.SumOf(file));
                });
                var sums = await Read(SaveFiles.Sums, stream => new StreamReader(stream, Encoding.Latin1).ReadToEndAsync());
                var standing = new[] { await Read(SaveFiles.Current, SaveFiles.SumOf), await Read(SaveFiles.Last, SaveFiles.SumOf) };
                // Writes the checksums first, so that the save file is a known one even when the game ends in between.
                await Write(SaveFiles.Sums, Encoding.ASCII.GetBytes(SaveFiles.Add(sum, standing, sums)));
                await Write(SaveFiles.Current, bytes, SaveFiles.Last);
                stateHolder.Mutate(current => current with { LastLocalSave = DateTimeOffset.UtcNow, SavedEpoch = current.InMemoryEpoch });
                await onSucceeded();
            }

            async Task<string?> Read(string path, Func<Stream, Task<string>> read)
            {
                string? found = null;
                await facade.ReadFile(path, stream => read(stream)).HandleResultAsync(async file => found = file.Payload, Callbacks.Ignore, Callbacks.Throw);
                return found;
            }

            Task Write(string path, byte[] bytes, string? keepReplacedAs = null) =>
                facade.WriteFileByReplace(path, stream => stream.WriteAsync(bytes).AsTask(), keepReplacedAs).HandleResultAsync(Callbacks.Ignore, Callbacks.Throw);
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded) => Callbacks.Throw(exception);
        }
    }
}
