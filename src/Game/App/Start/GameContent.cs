namespace Qel.Vo;

/// <summary>Lists all that the rooms of the game have made in C#, so that it is found by name.</summary>
public static class GameContent
{
    /// <summary>The first scene of the program.</summary>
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
