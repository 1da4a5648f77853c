namespace Interaction.Tests.Merge;

/// <summary>Finds merges and carries them out as a drop does, without a drag.</summary>
public abstract class MergeTest(int level, params string[] rows) : TapTest(level, rows)
{
    protected DragAndDropProcessStatic Drop { get; } = new();

    protected static DropActionMergeStatic? Find(int x, int y) => Scene.First<MergeController>()!.TryMergeAtTile(new(x, y)).SingleOrDefault() as DropActionMergeStatic;

    protected DropActionMergeStatic Merge(int x, int y)
    {
        var merge = Find(x, y) ?? throw new InvalidOperationException("Nothing merges there.");
        var run = GlobalRoutineHolder.StartNewRoutine(merge.Launch(FieldHost.Field, Drop));
        Game.WaitFor(() => run.IsOver);
        Game.Run(1);
        return merge;
    }

    protected static void PutAll(ActorStaticType type, params ReadOnlySpan<(int X, int Y)> cells)
    {
        foreach (var (x, y) in cells) Put(type, x, y);
    }

    /// <summary>Fills the first free tiles.</summary>
    protected static void PutAll(ActorStaticType type, int count)
    {
        foreach (var tile in Ground.GetNearestFreeAliveTiles(default).Take(count)) Put(type, tile.position.X, tile.position.Y);
    }
}
