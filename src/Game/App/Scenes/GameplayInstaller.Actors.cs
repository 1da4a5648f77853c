namespace Qel.Vo;

partial class GameplayInstaller
{
    static void BindActors(Container container)
    {
        container.Add(new ActorFactory(new()));
        container.Add(Single<ActorVisualLoadWaiter>);
        container.Add(Single<AnimalFieldMap>);
        container.Add(Single<BirdsNameManager>);
        container.Add<BaseAnimalController>(container => GameLevelManager.IsCampOrInGameActivity() ? container.New<CampAnimalController>() : container.New<LevelAnimalController>(), atOnce: true);
        if (GameLevelManager.IsCampOrInGameActivity()) container.Add(Single<AnimalFieldLimitManager>, atOnce: true);
        container.Add(Single<ActorTimeTickObserver>);
        container.Add(Single<ActorPresentationTooltipManager>);
        container.Add(Single<PathMoveController>, atOnce: true);
        container.Add(Single<BubbleSpawnController>, atOnce: true);
    }
}
