namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Repeats pecks in uneven groups with short pauses, so that the work looks natural.</summary>
static class Pecking
{
    // The share of a peck's duration after which the beak hits.
    const float Hit = .4f;
    const float Push = .16f;

    static readonly int[] _bouts = [3, 2, 4];

    internal static Engine.Sequence At(ActorStatic thing, ActorAnimal bird, float seconds)
    {
        var work = new Engine.Sequence(bird);
        foreach (var pecks in _bouts)
        {
            for (var i = 0; i < pecks; i++) work.Call(() => bird.Gait.Play("peck", seconds)).Wait(seconds * Hit).Call(Nudge).Wait(seconds * (1 - Hit));
            work.Wait(seconds);
        }
        return work.Loop();

        void Nudge()
        {
            if (thing.IsAlive()) thing.Object.Find<MoveReactionAnimate>()?.Nudge(thing.TransformPosition.X < bird.TransformPosition.X ? Push : -Push);
        }
    }
}
