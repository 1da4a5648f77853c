namespace Qel.Vo;

/// <summary>
/// A tutorial of one level. The main one starts once by itself, the TV one when the player asks for it, and the context one runs during the whole level.
/// </summary>
public abstract class LevelTutorial(int level, TutorialType type = TutorialType.Main) : FieldTutorial
{
    public override int LevelId => level;
    public override TutorialType TutorialType => type;

    protected TutorialDialogSequence Tell(int group) => Say(group, level);
    protected TutorialDialogSequence TellBeside(int group) => SayBeside(group, level);

    /// <summary>The button of the level's main goal.</summary>
    protected static Button? Goal() => Scene.First<StarButtonMainQuest>()?.Object.FindBelow<Button>();

    protected static TutorialPointerStep PointAtGoal() => Point(() => Goal() is { } goal ? [goal] : [], direction: TutorialPointerDir.Right);
}
