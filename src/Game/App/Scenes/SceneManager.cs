namespace Qel.Vo;

public static class SceneManager
{
    public static Task LoadScene(SceneLoadingBehaviour targetSceneToLoad) => Task.CompletedTask;
}
