namespace Qel.Vo;

/// <summary>A lesson of one level: the main one comes once by itself, that of the TV whenever the player asks, and the third goes on beside the game.</summary>
public abstract class LevelTutorial(int level, TutorialType type = TutorialType.Main) : FieldTutorial
{
    public override int LevelId => level;
    public override TutorialType TutorialType => type;

    protected TutorialDialogSequence Tell(int group) => Say(group, level);
    protected TutorialDialogSequence TellBeside(int group) => SayBeside(group, level);

    /// <summary>The button of the level's goal.</summary>
    protected static Button? Goal() => Scene.First<StarButtonMainQuest>()?.Object.FindBelow<Button>();

    protected static TutorialPointerStep PointAtGoal() => Point(() => Goal() is { } goal ? [goal] : [], direction: TutorialPointerDir.Right);
}
