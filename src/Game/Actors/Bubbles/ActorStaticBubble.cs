namespace Qel.Vo;

/// <summary>A bubble that stays on its tile until the land there is alive, and then becomes a floating one.</summary>
public sealed class ActorStaticBubble : ActorStatic
{
    Routine? _checkingAliveRoutine;

    internal ActorStaticBubble()
    {
        var visual = new BubbleVisual();
        Build(StaticTemplate(this, visual.Inside, visual));
    }

    public StaticSpawnerItemData? StaticBubbleItemData => Data as StaticSpawnerItemData;

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        GroundLayer.InvokePostInit(RestartCheckAlive);
        this.On<TileUncloudedEvent>(e =>
        {
            if (e.TileData.position == TilePosition) RestartCheckAlive();
        });
        this.On<OnHealEvent>(SwitchActorToDynamic);
    }

    public void RestartCheckAlive()
    {
        if (!this.IsAlive() || !Object.IsAwake) return;
        _checkingAliveRoutine?.Stop();
        _checkingAliveRoutine = Run(CheckAlive());
    }

    public void SwitchActorToDynamic(OnHealEvent e)
    {
        if (CurrentTileData is not { IsAvailableToAction: true }) return;
        EventObserversDisposer.ClearEventObservers(this);
        _checkingAliveRoutine?.Stop();
        var bubble = LayersUtility.CreateBubbleData(WorldPosition);
        foreach (var type in StaticBubbleItemData?.SpawnList ?? []) bubble.AddToSpawn(type);
        ActorsLayer.AddItemToGame(bubble, SpawnCause.Undefined);
        ActorsLayer.DestroyActor(this, 0);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (IsConfigurated && GroundLayer.IsConfigurated) RestartCheckAlive();
    }

    IEnumerator<Wait> CheckAlive()
    {
        while (CurrentTileData is not { IsAvailableToAction: true }) yield return Wait.Frame;
        SwitchActorToDynamic(new() { TileData = CurrentTileData, IsFullHeal = true });
    }
}
