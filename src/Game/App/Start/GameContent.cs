namespace Qel.Vo;

/// <summary>Registers the templates, scenes and data written in C#, so that the Store finds them by path.</summary>
public static class GameContent
{
    /// <summary>Returns the first scene of the program.</summary>
    public static SceneObject Start()
    {
        List();
        return GameScenes.Loading();
    }

    internal static void List()
    {
        SortingLayers.Use();
        GroundLooks.List();
        ActorCatalogue.List();
        VFXStorage.List();
        HudTemplates.List();
        AutoGameplayHints.List();
        DialogPictures.List();
        AssetCatalogue.List();
        GameScenes.List();
        WindowCatalogue.List();
    }
}
