namespace Qel.Vo;

/// <summary>Registers the templates, scenes and data written in C#, so that the Store finds them by path.</summary>
public static class GameContent
{
    /// <summary>Returns the first scene of the program.</summary>
    public static SceneObject Start()
    {
        // Warnings and errors are printed in release builds too, because players need them for reports.
        Log.PrintsInfo = ApplicationWrapper.CurEnvironment != ApplicationWrapper.Environmennt.Production;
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
