namespace Qel.Vo;

/// <summary>Moves an actor along a path, and removes it at the end.</summary>
public sealed class ActorPathMovingComponent : ActorComponent, IFrame
{
    const float TrailTurn = 140;

    internal bool _useFlyEffect;
    [Inject] internal PathMoveController? _pathMoveController;

    public DynamicItemData DynamicItemData => (DynamicItemData)Target.Data!;

    /// <summary>Stops the actor for good; after loading a save, it stays there too.</summary>
    public void StopMovement()
    {
        Enabled = false;
        DynamicItemData.IsMovingOnPath = false;
    }

    void IFrame.OnFrame()
    {
        if (!Target.IsAlive() || Target.IsUserInteracted || _pathMoveController == null) return;
        var (data, step) = (DynamicItemData, _pathMoveController.CurSpeed * Clock.Delta);
        if (step == 0) return;
        var way = data.PathTargetPosition - data.currentPosition;
        if (way.Length() <= step)
        {
            Target.ActorsLayer.DestroyActor(Target, 0);
            return;
        }
        data.currentPosition += Vector3.Normalize(way) * step;
        Target.TransformPosition = data.currentPosition;
    }

    protected override void OnStarted()
    {
        if (_useFlyEffect) VFXStorage.InstantiateVFX(VFXStorage.Instance.FlyPathEffect, Object).Angles = new(0, 0, TrailTurn);
    }
}
