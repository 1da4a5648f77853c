namespace Qel.Vo;

/// <summary>Starts the services that run from the first scene until the program ends.</summary>
public static class LoadTime
{
    public static void Init()
    {
        LogCategory.Init();
        TimeController.Init();
        AppLifecycleEventsHandler.Init();
        ScreenOrientationTracker.Initialize();
        LevelBinarySaveManager.Init();
    }
}
