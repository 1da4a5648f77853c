namespace Gaming.Facade;

/// <summary>An operation with two outcomes.</summary>
public abstract class FacadeOperation<TCallback1, TCallback2> : FacadeOperationBase
    where TCallback1 : Delegate
    where TCallback2 : Delegate
{
    public abstract Task HandleResultAsync(TCallback1 callback1, TCallback2 callback2, OnUnexpectedException onUnexpectedException);

    protected abstract Task InternalHandleResultAsync(TCallback1 callback1, TCallback2 callback2);

    protected abstract TCallback1 Wrap(TCallback1 callback, CallbackWrapper wrap);

    protected abstract TCallback2 Wrap(TCallback2 callback, CallbackWrapper wrap);

    protected Task InvokeInternalHandleResultAsync(TCallback1 callback1, TCallback2 callback2, OnUnexpectedException onUnexpectedException) =>
        WrapHandleResultAsync(async () =>
        {
            Require(callback1, typeof(TCallback1));
            Require(callback2, typeof(TCallback2));
            Require(onUnexpectedException, typeof(OnUnexpectedException));
            await InternalHandleResultAsync(Wrap(callback1, WrapCallbackAsync), Wrap(callback2, WrapCallbackAsync));
        }, onUnexpectedException);
}
