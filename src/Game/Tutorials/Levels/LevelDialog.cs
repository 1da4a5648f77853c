namespace Qel.Vo;

/// <summary>A few words, and a light on what they are about.</summary>
public sealed class LevelDialog(int level, TutorialType type, int group, ActorStaticType about) : LevelTutorial(level, type)
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Present(Thing, Tell(group))];

    // One that can be used already, if there is any.
    ActorStatic? Thing() => Things(about).FirstOrDefault() ?? Actors.StaticActors.Find(thing => about.Equals(thing.Data?.CurType));
}
