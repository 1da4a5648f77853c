namespace Qel.Vo;

public sealed partial class LevelLoadingScreen : SceneLookupSingleton<LevelLoadingScreen>
{
    public void UnlockScreen(bool flag) { }
}
