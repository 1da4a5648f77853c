namespace Qel.Vo.AI.AnimalBehaviour;

static class Blow
{
    /// <summary>Deals damage with an effect that flies away from the bird. False when the damage has caused an error.</summary>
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
