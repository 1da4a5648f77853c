namespace Qel.Vo;

/// <summary>All drags and drops that are under way.</summary>
public static partial class DragAndDropBuffer
{
    public static int DropRoutinesCount => default;

    public static bool IsActorInActions(Actor? actor) => default;

    /// <summary>Whether something else than this is being dropped.</summary>
    public static bool HaveOtherDrop(Actor actor) => default;
}
