namespace Qel.Vo;

/// <summary>An obstacle that birds break down by attacking it. It leaves a reward behind.</summary>
public partial class ActorStaticEnemy : ActorStatic
{
    const float BarSeconds = 1, BarMoveSeconds = .3f, BarHeight = .28f;

    internal GlobalEnums.OneShotSoundType _hitSound = GlobalEnums.OneShotSoundType.Hit, _destructionSound = GlobalEnums.OneShotSoundType.Destruction;
    Routine? _hideRoutine;
    bool _isDead;

    public StaticEnemyItemData? EnemyItemData => Data as StaticEnemyItemData;
    Figure Picture => ((SpriteRendererActorVisual)ActorVisual!).SpriteRenderer!;
    float Health => EnemyItemData is { MaxHp: > 0 } data ? (float)data.CurrentHp / data.MaxHp : 0;

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        EnemyItemData?.InitHealth();
        _progBar.Value = Health;
        // When the game was closed after the last blow, removes the broken obstacle now.
        if (EnemyItemData is { IsActionCompleted: true }) this.WhenLevelStands(OnActionFinish);
    }

    public virtual void TakeDamage(int amount)
    {
        if (!Object.IsAwake || EnemyItemData is not { CurrentHp: > 0 } data) return;
        Show("crow_hit");
        ArtEffects.Peck().PlayBy(this);
        _hitSound.PlayOnce();
        if (data.IsActionCompleted) return;
        data.ChangeHp(amount);
        _hideRoutine?.Stop();
        _hideRoutine = Run(ShowHealth());
        _text.Content = $"{data.CurrentHp}/{data.MaxHp}";
        if (data.IsActionCompleted) OnActionFinish();
    }

    public void OnActionFinish()
    {
        if (_isDead) return;
        _isDead = true;
        if (_destructionSound != GlobalEnums.OneShotSoundType.None) _destructionSound.Play();
        Run(Leave());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _animation.Completed += OnShown;
    }

    IEnumerator<Wait> ShowHealth()
    {
        _health.Active = true;
        _health.WorldPosition = _health.WorldPosition with { Y = Picture.Bounds.Max.Y + BarHeight };
        Tween.KillAll(_progBar);
        _progBar.FillTo(Health, BarMoveSeconds);
        yield return Wait.Seconds(BarSeconds);
        _health.Active = false;
    }

    IEnumerator<Wait> Leave()
    {
        var end = Show("crow_out");
        yield return Wait.Seconds(BarMoveSeconds);
        _health.Active = false;
        yield return end;
        ArtEffects.Land().PlayBy(this);
        ActorsLayer.DestroyActor(this, 0);
        LeaveDrops();
    }

    // Shows the puppet instead of the still picture while a clip plays.
    Ongoing Show(string clip)
    {
        (_animation.Sprite, _animation.Colour, Picture.Alpha, _animation.Object.Active) = (Picture.Sprite, Picture.Colour, 0, true);
        return _animation.Play(clip);
    }

    void OnShown(string clip)
    {
        if (_isDead) return;
        _animation.Object.Active = false;
        Picture.Alpha = 1;
    }

    void LeaveDrops()
    {
        int list = this.Param("drop_on_kill");
        if (list == 0) return;
        var left = new List<ActorStaticType>();
        foreach (var type in DropConfigStorage.Instance.GetDropsWithEachChance(list).SelectMany(drop => drop.GetStaticsDropCount()))
        {
            if (GroundLayer.TryFindTilePosForActor(type, TilePosition, out var cell)) ActorsLayer.SpawnNewStaticActor(type, cell, SpawnCause.Undefined)?.LeapOut(WorldPosition);
            else left.Add(type);
        }
        if (left.Count > 0) ActorsLayer.SpawnNewBubbleWithItems(WorldPosition, left);
    }
}
