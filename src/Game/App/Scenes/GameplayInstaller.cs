namespace Qel.Vo;

/// <summary>Brings together what a place needs, and chooses who conducts it. Each room binds its own things in a file of its own.</summary>
public sealed partial class GameplayInstaller(CameraBehaviour camera, PlaygroundParallelogram field, LevelController places, BorderController borders, DecorationController decorations)
    : Component, IInstaller
{
    /// <summary>Whether the newest scene has all it needs.</summary>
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

    // What outlives the place is the same in each.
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
