namespace Qel.Vo;

/// <summary>Runs an action after a delay, unless the next press stops it before.</summary>
public class InputWaiter(float secondTapDelay)
{
    Action? _afterWaitAction;

    public bool IsActive { get; private set; }
    protected float SecondTapDelay => secondTapDelay;
    protected float CurTickTime { get; private set; }

    public virtual void StartWaiter()
    {
        StopWaiter();
        (IsActive, CurTickTime) = (true, secondTapDelay);
    }

    public virtual void StopWaiter() => (IsActive, _afterWaitAction) = (false, null);

    public void AddTimeUpHandler(Action action) => _afterWaitAction = action;

    public void Tick(float deltaTime)
    {
        if (!IsActive) return;
        CurTickTime -= deltaTime;
        OnTicked();
        if (CurTickTime < 0) CompleteWaitAction();
    }

    public void CompleteWaitAction()
    {
        try { _afterWaitAction?.Invoke(); }
        catch (Exception e) { Log.Warning(e.ToString()); }
        StopWaiter();
    }

    protected virtual void OnTicked() { }
}
