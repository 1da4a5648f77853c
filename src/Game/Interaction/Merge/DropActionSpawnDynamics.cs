namespace Qel.Vo;

/// <summary>Spreads new birds that have appeared in one place.</summary>
public sealed class DropActionSpawnDynamics(List<ActorDynamic> _dynamicActors) : DropActionSubprocess
{
    public override IEnumerator<Wait> Process(DragAndDropProcess dropProcess) => SpawnDynamicsCircleAnimation.SpawnAnimation(_dynamicActors);
}
