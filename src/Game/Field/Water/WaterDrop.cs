namespace Qel.Vo;

/// <summary>A flying drop of water. Between two flights it waits in its group.</summary>
public sealed partial class WaterDrop : Component, ILateFrame
{
    const float ScatterSeconds = .2f, FirstFlightSeconds = .65f, NextFlightSeconds = .45f, ChaseSeconds = .9f, CurveRange = 1;

    internal SceneObject _rootParticleSystem;
    internal Figure _look;
    WaterGroup _waterGroup = null!;
    Vector3 _seenAt;

    [Inject] public ICellConverter CellConverter { get; internal set; } = null!;
    [Inject] public IPlaygroundLayersContainer Core { get; internal set; } = null!;

    /// <summary>The water that the drop still carries.</summary>
    public int CurrentHealCount { get; set; }

    public void Init(WaterGroup group) => _waterGroup = group;

    public void StartMoving(Vector3 startPosition, bool isContinued)
    {
        _rootParticleSystem.Active = !GameplayLockController.IsLocked(GameLock.AnimationOnField);
        Object.WorldPosition = _seenAt = startPosition;
        Run(Fly(isContinued));
    }

    public void MoveToTile(bool isContinued)
    {
        var place = CellConverter.CellToWorld(_waterGroup.TargetTile!.position);
        var way = this.DOMoveCurvedFromTo(Object.WorldPosition, place, isContinued ? NextFlightSeconds : FirstFlightSeconds, CurveRange);
        TweenGameplayProcess.CreateProcess(GameLock.AnimationOnField, way.Ease(Ease.InQuad).OnComplete(OnFlyToTileFinish));
    }

    public void OnFlyToTileFinish()
    {
        _waterGroup.WaterHealAnimator.ForgetSavedFlights();
        if (_waterGroup.TargetTile is { } tile && tile.CurEnergy < tile.EnergyLock)
        {
            var held = tile.Locker.GetLock<WaterHealLocker>() ?? tile.Locker.AddLock(new WaterHealLocker(tile.EnergyLock - tile.CurEnergy));
            if (!held.IsLocked)
            {
                var count = Math.Min(held.AvailableHealsToLock, CurrentHealCount);
                held.AddLock(count);
                HealTile(tile.position, count, held);
            }
        }
        _waterGroup.OnDropFlyComplete(this);
    }

    public void HealTile(Cell cell, int healCount, WaterHealLocker held)
    {
        if (Core.GroundLayer.GetTileData(cell) is { } tile && tile.IsCanBeHealed()) tile.HealGroundWater(healCount, false, true);
        CurrentHealCount -= healCount;
        do held.TryRemoveLocker(); while (held.AnimationsLocked > 0);
    }

    public void MoveToEnemy(ActorBugEnemy enemy) => this.DOChase(enemy, ChaseSeconds).OnEnd(OnFlyToEnemyFinish);

    public void OnFlyToEnemyFinish()
    {
        if (!this.IsAlive()) return;
        if (_waterGroup.TargetEnemy is { } enemy && enemy.IsAlive() && enemy.Data is IActorHp { ActorHp: > 0 and var left })
        {
            var amount = Math.Min(left, CurrentHealCount);
            enemy.TakeDamage(amount);
            CurrentHealCount -= amount;
        }
        _waterGroup.OnDropFlyComplete(this);
    }

    void ILateFrame.OnLateFrame()
    {
        var (place, way) = (Object.WorldPosition, Object.WorldPosition - _seenAt);
        if (way == default) return;
        _seenAt = place;
        _look.Object.Angles = new(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
    }

    protected override void OnCreated() => this.On<GameLockUpdateEvent>(OnLock);

    IEnumerator<Wait> Fly(bool isContinued)
    {
        if (!_waterGroup.HasTarget)
        {
            _waterGroup.OnDropFlyComplete(this);
            yield break;
        }
        if (!isContinued)
        {
            var aside = new Vector3(Chance.Between(), Chance.Between(), 0).Direction();
            TweenGameplayProcess.CreateProcess(GameLock.AnimationOnField, this.MoveToWorld(Object.WorldPosition + aside, ScatterSeconds));
            yield return Wait.Seconds(ScatterSeconds);
        }
        if (_waterGroup.IsToTile) MoveToTile(isContinued);
        else if (_waterGroup.IsToEnemy) MoveToEnemy(_waterGroup.TargetEnemy!);
        else _waterGroup.OnDropFlyComplete(this);
    }

    void OnLock(GameLockUpdateEvent e)
    {
        if (e.GameLockToUpdate == GameLock.AnimationOnField && Object.IsAwake) _rootParticleSystem.Active = !e.IsLocked;
    }
}
