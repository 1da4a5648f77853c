namespace Gaming.Facade;

/// <summary>An operation with one outcome.</summary>
public abstract class FacadeOperation<TCallback1> : FacadeOperationBase where TCallback1 : Delegate
{
    public abstract Task HandleResultAsync(TCallback1 callback1, OnUnexpectedException onUnexpectedException);

    protected abstract Task InternalHandleResultAsync(TCallback1 callback1);

    protected abstract TCallback1 Wrap(TCallback1 callback, CallbackWrapper wrap);

    protected Task InvokeInternalHandleResultAsync(TCallback1 callback1, OnUnexpectedException onUnexpectedException) =>
        WrapHandleResultAsync(async () =>
        {
            Require(callback1, typeof(TCallback1));
            Require(onUnexpectedException, typeof(OnUnexpectedException));
            await InternalHandleResultAsync(Wrap(callback1, WrapCallbackAsync));
        }, onUnexpectedException);
}
