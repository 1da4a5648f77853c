namespace Qel.Vo;

/// <summary>The layers of the field, from back to front. Those up to the flowers and the clouds at rest are cached as pictures. Held and flying things are drawn above.</summary>
static class SortingLayers
{
    internal const string Sea = "Sea", Shallows = "Shallows", Foam = "Foam", Shore = "Shore", Ground = "Ground", Flowers = "Flowers", Healing = "Healing", Objects = "", Clouds = "Clouds", Drag = "Drag", Sky = "Sky", TutorialMask = "TutorialMask";

    internal static void Use()
    {
        (Drawing.Layers, Drawing.GroundLayer, Drawing.AirLayer) = ([Sea, Shallows, Foam, Shore, Ground, Flowers, Healing, Objects, Clouds, Drag, Sky, TutorialMask], Flowers, Clouds);
        // Lessons dim the field and the interface around it, but not the object that they explain.
        Drawing.Front = (TutorialMask, (int)SortOrderGroup.Tutorial);
    }
}
