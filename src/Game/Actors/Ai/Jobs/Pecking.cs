namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>A few pecks, a look up, and on: nothing alive works like a clock.</summary>
static class Pecking
{
    // Of a peck's time; then the beak hits.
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
