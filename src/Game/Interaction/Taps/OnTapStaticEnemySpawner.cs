namespace Qel.Vo;

/// <summary>Releases an enemy when the player taps a spawner that is ready.</summary>
public sealed class OnTapStaticEnemySpawner : OnTapAction
{
    internal ActorStaticEnemySpawner _actorStaticEnemySpawner = null!;

    public override bool IsDoubleTapLock => false;

    StaticEnemySpawnerItemData Timer => (StaticEnemySpawnerItemData)Target.Data!;

    public override bool Launch()
    {
        if (Timer.TimeToCollect > 0) return false;
        _actorStaticEnemySpawner.Spawn();
        Timer.TimeToCollect = Target.GetConfig()!.Params.GetParam("activation_timer");
        return true;
    }

    protected override void OnStarted() => this.On<TimeTickEvent>(e =>
    {
        if (Timer.TimeToCollect > 0) Timer.TimeToCollect -= e.SecondsPast;
    });
}
