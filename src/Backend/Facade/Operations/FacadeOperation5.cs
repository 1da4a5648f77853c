namespace Gaming.Facade;

/// <summary>An operation with five outcomes.</summary>
public abstract class FacadeOperation<TCallback1, TCallback2, TCallback3, TCallback4, TCallback5> : FacadeOperationBase
    where TCallback1 : Delegate
    where TCallback2 : Delegate
    where TCallback3 : Delegate
    where TCallback4 : Delegate
    where TCallback5 : Delegate
{
    public abstract Task HandleResultAsync(TCallback1 callback1, TCallback2 callback2, TCallback3 callback3, TCallback4 callback4, TCallback5 callback5, OnUnexpectedException onUnexpectedException);

    protected abstract Task InternalHandleResultAsync(TCallback1 callback1, TCallback2 callback2, TCallback3 callback3, TCallback4 callback4, TCallback5 callback5);

    protected abstract TCallback1 Wrap(TCallback1 callback, CallbackWrapper wrap);

    protected abstract TCallback2 Wrap(TCallback2 callback, CallbackWrapper wrap);

    protected abstract TCallback3 Wrap(TCallback3 callback, CallbackWrapper wrap);

    protected abstract TCallback4 Wrap(TCallback4 callback, CallbackWrapper wrap);

    protected abstract TCallback5 Wrap(TCallback5 callback, CallbackWrapper wrap);

    protected Task InvokeInternalHandleResultAsync(TCallback1 callback1, TCallback2 callback2, TCallback3 callback3, TCallback4 callback4, TCallback5 callback5, OnUnexpectedException onUnexpectedException) =>
        WrapHandleResultAsync(async () =>
        {
            Require(callback1, typeof(TCallback1));
            Require(callback2, typeof(TCallback2));
            Require(callback3, typeof(TCallback3));
            Require(callback4, typeof(TCallback4));
            Require(callback5, typeof(TCallback5));
            Require(onUnexpectedException, typeof(OnUnexpectedException));
            await InternalHandleResultAsync(Wrap(callback1, WrapCallbackAsync), Wrap(callback2, WrapCallbackAsync), Wrap(callback3, WrapCallbackAsync), Wrap(callback4, WrapCallbackAsync), Wrap(callback5, WrapCallbackAsync));
        }, onUnexpectedException);
}
