namespace Qel.Vo;

/// <summary>Creates the services of a place and chooses its context. Each part of the game binds its services in a file of its own.</summary>
public sealed partial class GameplayInstaller(CameraBehaviour camera, PlaygroundParallelogram field, LevelController places, BorderController borders, DecorationController decorations)
    : Component, IInstaller
{
    /// <summary>Whether the services of the current scene have been bound without an error.</summary>
    public static bool IsInstalled { get; private set; }

    public void Install(Container container)
    {
        BindScene(container);
        BindServices(container);
        BindField(container);
        BindActors(container);
        BindInteraction(container);
        BindPresentation(container);
        BindInterface(container);
        BindQuests(container);
        if (GameLevelManager.IsCampOrInGameActivity()) BindHome(container);
        container.Add<SceneContext>(MakeContext, atOnce: true);
        IsInstalled = true;
    }

    protected override void OnDestroyed() => IsInstalled = false;

    void BindScene(Container container)
    {
        container.Add(camera);
        container.Add(places);
        container.Add(borders);
        container.Add(decorations);
        container.Add<ICellConverter>(field);
        container.Add<IPlaygroundLayersContainer>(field);
    }

    // These services are the same in all places.
    static void BindServices(Container container)
    {
        container.Add(_ => GeneralInstaller.Services.BirdsSleepPanelController);
        container.Add(_ => GeneralInstaller.Services.OffersModule);
        container.Add<SaveListenerBase>(container => container.New<SaveListenerGameScene>(), atOnce: true);
        container.Add(Single<TutorialManager>);
        container.Add(Single<TutorialsFactory>);
        container.Add(Single<DeadTileHealWaiter>, atOnce: true);
        container.Add(Single<OnboardingController>);
        container.Add(Single<RewardComebackManager>, atOnce: true);
        container.Add(Single<CampInfoHolder>);
        container.Add(Single<RateUsWindowController>);
        container.Add(Single<PendingPurchaseController>);
    }

    static SceneContext MakeContext(Container container) =>
        GameLevelManager.IsCamp() ? container.New<CampContext>()
        : GameLevelManager.IsInGameActivity() ? container.New<IngameActivityContext>()
        : container.New<LevelContext>();

    static T Single<T>(Container container) where T : class => container.New<T>();
}
