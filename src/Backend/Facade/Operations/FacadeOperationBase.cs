using Gaming.Tracing;

namespace Gaming.Facade;

/// <summary>Traces the work of an operation and its outcome, and passes exceptions to the caller's handler.</summary>
public abstract class FacadeOperationBase
{
    protected FacadeOperationBase() => ThisType = GetType();

    public delegate Task Callback();

    public delegate Task HandleResult();

    public delegate Task CallbackWrapper(Callback callback);

    public delegate Task OnUnexpectedException(Exception ex);

    protected Type ThisType { get; }

    protected async Task WrapCallbackAsync(Callback callback)
    {
        ArgumentNullException.ThrowIfNull(callback);
        var member = callback.GetType().Name;
        using var span = Span.ForType(ThisType, member);
        try { await callback(); }
        catch (Exception ex)
        {
            Log.Error(ex, member);
            throw;
        }
    }

    protected async Task WrapHandleResultAsync(HandleResult handleResult, OnUnexpectedException? onUnexpectedException)
    {
        using var span = Span.ForType(ThisType, "HandleResultAsync");
        try { await handleResult(); }
        catch (Exception ex)
        {
            if (onUnexpectedException == null)
            {
                Log.Critical(ex, "HandleResultAsync");
                throw;
            }
            try { await onUnexpectedException(ex); }
            catch (Exception second)
            {
                Log.Critical(second, nameof(OnUnexpectedException));
                throw;
            }
        }
    }

    private protected static void Require(Delegate? callback, Type type)
    {
        if (callback == null) throw new ArgumentNullException(type.Name);
    }
}
