namespace Qel.Vo.AI.AnimalBehaviour;

static class Blow
{
    /// <summary>Stars and feathers where a bird hits, flying on from its side.</summary>
    internal static void Show(ActorAnimal bird, Vector3 place)
    {
        var effect = bird.AttackFX().PlayAt(place);
        effect.SetDirection(place.X > bird.TransformPosition.X ? HitFX.Direction.Right : HitFX.Direction.Left);
    }
}
