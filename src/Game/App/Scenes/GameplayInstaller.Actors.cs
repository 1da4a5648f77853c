namespace Qel.Vo;

partial class GameplayInstaller
{
    static void BindActors(Container container)
    {
        container.Add(new ActorFactory(new()));
        container.Add(Single<ActorVisualLoadWaiter>);
        container.Add(Single<AnimalFieldMap>);
        container.Add(Single<BirdsNameManager>);
        container.Add(Single<ActorTimeTickObserver>);
        container.Add(Single<ActorPresentationTooltipManager>);
        container.Add(Single<PathMoveController>, atOnce: true);
        container.Add(Single<BubbleSpawnController>, atOnce: true);
    }
}
