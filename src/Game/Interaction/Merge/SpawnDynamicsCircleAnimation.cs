namespace Qel.Vo;

/// <summary>Moves new actors apart from one point, evenly onto a circle.</summary>
public static class SpawnDynamicsCircleAnimation
{
    public static IEnumerator<Wait> SpawnAnimation(IReadOnlyList<ActorDynamic> actorDynamics)
    {
        if (actorDynamics.Count == 0) yield break;
        var looks = ActorAnimationStorage.Instance;
        var (centre, start) = (actorDynamics[0].WorldPosition, Chance.Between(0, MathF.Tau));
        for (var i = 0; i < actorDynamics.Count; i++)
        {
            var (actor, isFirst) = (actorDynamics[i], i == 0);
            var (sin, cos) = MathF.SinCos(start + MathF.Tau / actorDynamics.Count * i);
            actor.PositionFixRoutine.OnPositionFixed = () =>
            {
                if (isFirst) looks.DynamicActorMergeSound.PlayOnce();
                if (actor.DataDynamic is { } data) data.currentPosition = actor.TransformPosition;
            };
            actor.PositionFixRoutine.StartPositionFix(centre + new Vector3(cos, sin, 0) * looks.DynamicActorsSpawnShiftDistance);
        }
        while (actorDynamics.Any(actor => actor.IsAlive() && actor.PositionFixRoutine.IsFixingPosNow)) yield return Wait.Frame;
    }
}
