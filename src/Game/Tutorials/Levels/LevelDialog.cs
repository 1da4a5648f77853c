namespace Qel.Vo;

/// <summary>A dialog about one kind of thing, which is lit meanwhile, or about the whole level.</summary>
public sealed class LevelDialog(int level, TutorialType type, int group, ActorStaticType about = default) : LevelTutorial(level, type)
{
    // Returns the camera afterwards, since a thing at the edge leaves half of the island out of view.
    public override IReadOnlyList<TutorialStepBase> GetSteps()
    {
        var before = Vector3.Zero;
        return [Do(() => before = _cameraBehaviour.Object.Position), Present(Thing, Tell(group)), Do(() => _cameraBehaviour.FocusAtPosition(before, LookSeconds, 0))];
    }

    // Prefers a thing in a hole, since levels with holes explain them; then a thing that can be used now.
    ActorStatic? Thing()
    {
        var things = Actors.StaticActors.FindAll(thing => about.Equals(thing.Data?.CurType));
        return things.Find(thing => thing.CurrentTileData?.TileType == GlobalEnums.TileType.hole) ?? things.Find(thing => thing.IsAvailableToAction()) ?? things.FirstOrDefault();
    }
}
