namespace Qel.Vo;

/// <summary>A dialog about one kind of thing, which is lit meanwhile.</summary>
public sealed class LevelDialog(int level, TutorialType type, int group, ActorStaticType about) : LevelTutorial(level, type)
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Present(Thing, Tell(group))];

    // A thing that can be used now, otherwise any of this kind.
    ActorStatic? Thing() => Things(about).FirstOrDefault() ?? Actors.StaticActors.Find(thing => about.Equals(thing.Data?.CurType));
}
