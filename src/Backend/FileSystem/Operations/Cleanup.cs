using System.Collections.Immutable;
using Gaming.Facade.Internal;

namespace Gaming.Facade.Operations;

/// <summary>Deletes every file of the index. Files that cannot be deleted stay in the index.</summary>
public static class Cleanup
{
    public delegate Task OnSucceeded();

    public delegate Task OnIndexNotFound();

    public delegate Task OnCannotDelete(ImmutableDictionary<string, Exception> errorsByFileName);

    internal sealed record Input(string AppDataPath);

    internal sealed class Factory : IFacadeConfigurationlessOperationFactory<IFacadeV1, Operation, State, Input>
    {
        public Operation Create(IFacadeV1 facade, IStateHolder<State> stateHolder, Input input) => new Operation.Started(input);

        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new Operation.Failed(ex);
    }

    public abstract class Operation : FacadeOperation<OnSucceeded, OnIndexNotFound, OnCannotDelete>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnIndexNotFound onIndexNotFound, OnCannotDelete onCannotDelete, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onIndexNotFound, onCannotDelete, onUnexpectedException);

        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => () => wrap(() => callback());

        protected override OnIndexNotFound Wrap(OnIndexNotFound callback, CallbackWrapper wrap) => () => wrap(() => callback());

        protected override OnCannotDelete Wrap(OnCannotDelete callback, CallbackWrapper wrap) => errorsByFileName => wrap(() => callback(errorsByFileName));

        internal sealed class Started(Input input) : Operation
        {
            protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnIndexNotFound onIndexNotFound, OnCannotDelete onCannotDelete)
            {
                var folder = new Folder(input.AppDataPath);
                if (!folder.HasIndex)
                {
                    await onIndexNotFound();
                    return;
                }
                var errors = await folder.ChangeAsync(async () =>
                {
                    var errors = ImmutableDictionary.CreateBuilder<string, Exception>();
                    var index = await folder.ReadIndexAsync();
                    foreach (var entry in index)
                    {
                        try { if (File.Exists(folder.At(entry))) File.Delete(folder.At(entry)); }
                        catch (Exception ex) { errors[entry] = ex; }
                    }
                    await folder.WriteIndexAsync(index.Where(errors.ContainsKey));
                    return errors.ToImmutable();
                });
                await (errors.IsEmpty ? onSucceeded() : onCannotDelete(errors));
            }
        }

        internal sealed class Failed(Exception exception) : Operation
        {
            protected override Task InternalHandleResultAsync(OnSucceeded onSucceeded, OnIndexNotFound onIndexNotFound, OnCannotDelete onCannotDelete) => Callbacks.Throw(exception);
        }
    }
}
