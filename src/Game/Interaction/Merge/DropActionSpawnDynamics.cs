namespace Qel.Vo;

/// <summary>Spreads what has just come out in one place.</summary>
public sealed class DropActionSpawnDynamics(List<ActorDynamic> _dynamicActors) : DropActionSubprocess
{
    public override IEnumerator<Wait> Process(DragAndDropProcess dropProcess) => SpawnDynamicsCircleAnimation.SpawnAnimation(_dynamicActors);
}
