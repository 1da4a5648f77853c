namespace Gaming.Facade;

/// <summary>An operation without different outcomes.</summary>
public abstract class FacadeOperation : FacadeOperationBase
{
    public abstract Task HandleResultAsync(OnUnexpectedException onUnexpectedException);

    protected abstract Task InternalHandleResultAsync();

    protected Task InvokeInternalHandleResultAsync(OnUnexpectedException onUnexpectedException) =>
        WrapHandleResultAsync(async () =>
        {
            Require(onUnexpectedException, typeof(OnUnexpectedException));
            await InternalHandleResultAsync();
        }, onUnexpectedException);
}
