namespace Qel.Vo.AI.AnimalBehaviour;

static class Blow
{
    /// <summary>Hits with a burst of stars and feathers, which fly on from the bird's side. False when the damage went wrong.</summary>
    internal static bool TryLand(ActorAnimal bird, Vector3 place, Action<int> takeDamage)
    {
        bird.AttackFX().PlayAt(place).SetDirection(place.X > bird.TransformPosition.X ? HitFX.Direction.Right : HitFX.Direction.Left);
        try
        {
            takeDamage(bird.Config!.Attack_damage);
            return true;
        }
        catch (Exception e)
        {
            Log.Error(e);
            return false;
        }
    }
}
