namespace Qel.Vo;

/// <summary>Something that becomes whole bit by bit while others work on it.</summary>
public abstract class ActorStaticHealth : ActorStatic
{
    internal Slider _progBar = null!;
    internal Text _text = null!;
    protected int _hpPerSecond, _secondsLeft;

    /// <summary>It is whole.</summary>
    public event Action? ActionFinished;

    public ActorStaticHealthItemData HealthData => (ActorStaticHealthItemData)Data!;

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        _progBar.Value = HealthData._progBarProgress;
        EventObserversDisposer.BindGameEventObserver<TimeTickEvent>(this, e => UpdateProgress(e.SecondsPast));
        ResumeAction(CurrentTileData);
    }

    /// <summary>Calls back those that worked on it when the game was saved.</summary>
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
