namespace Qel.Vo;

/// <summary>What begins by itself, once a start, as soon as the objects of the first scene exist.</summary>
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
