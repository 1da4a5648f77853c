namespace Qel.Vo;

/// <summary>Base of things that are completed step by step while birds work on them.</summary>
public abstract class ActorStaticHealth : ActorStatic
{
    internal Slider _progBar = null!;
    internal Text _text = null!;
    protected int _hpPerSecond, _secondsLeft;

    public event Action? ActionFinished;

    public ActorStaticHealthItemData HealthData => (ActorStaticHealthItemData)Data!;

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        _progBar.Value = HealthData._progBarProgress;
        // Birds go on with their work while the field is paused, when ticks cover 0 seconds. So each tick counts as one.
        this.On<TimeTickEvent>(_ => UpdateProgress(1));
        ResumeAction(CurrentTileData);
    }

    /// <summary>After loading a save, sends the birds back that were working here.</summary>
    public abstract void ResumeAction(TileData? curTileData);

    protected virtual void OnActionFinish()
    {
        ActionFinished?.Invoke();
        ActionFinished = null;
        ActorsLayer.DestroyActor(this, 0);
    }

    protected virtual void SwitchVisualProgress(bool isActive) => _progBar.Object.Active = _text.Object.Active = isActive;

    protected abstract void UpdateTimerText();

    protected void UpdateProgress(int seconds)
    {
        if (_hpPerSecond == 0 || HealthData.IsActionCompleted || TimeController.IsPausedTime) return;
        _secondsLeft -= seconds;
        HealthData.ChangeHp(_hpPerSecond);
        HealthData._progBarProgress = _progBar.Value;
        if (HealthData.IsActionCompleted) OnActionFinish();
        else UpdateTimerText();
    }
}
