namespace Qel.Vo;

partial class GameplayInstaller
{
    static void BindPresentation(Container container)
    {
        container.Add(Single<GameplayHints>, atOnce: true);
        container.Add(Single<TutorialActorSortingOverrider>);
        container.Add(Single<VFXPool>);
        container.Add(Single<FieldDropSpawner>);
    }
}
