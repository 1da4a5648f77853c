namespace Qel.Vo;

/// <summary>Layers of the field, back to front. All up to the ground is kept as a picture, and so are clouds at rest; what moves over them is in the sky.</summary>
static class SortingLayers
{
    internal const string Sea = "Sea", Shallows = "Shallows", Foam = "Foam", Shore = "Shore", Ground = "Ground", Flowers = "Flowers", Healing = "Healing", Objects = "", Drag = "Drag", Clouds = "Clouds", Sky = "Sky", TutorialMask = "TutorialMask";

    internal static void Use() => (Drawing.Layers, Drawing.GroundLayer, Drawing.AirLayer) = ([Sea, Shallows, Foam, Shore, Ground, Flowers, Healing, Objects, Drag, Clouds, Sky, TutorialMask], Flowers, Clouds);
}
