namespace Qel.Vo;

/// <summary>Explains the side goals that give stars, and presents the first duck.</summary>
public sealed class LevelTutorial_3() : LevelTutorial(3)
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Together(Light(Scene.First<QuestButtonsContainer>), Point(SideQuests, direction: TutorialPointerDir.Right), Tell(2)),
        Until(() => Duck() != null),
        Opened<GameSceneUI>(),
        Present(Duck, Tell(3)),
    ];

    static IEnumerable<Component> SideQuests() => Scene.All<StarButtonSideQuest>().Select(quest => quest.Object.FindBelow<Button>()!);

    ActorDynamic? Duck() => Moving(ActorDynamicType.duck1).FirstOrDefault();
}
