namespace Qel.Vo;

/// <summary>Layers of the field, back to front. All up to the ground is kept as a picture, and so are clouds at rest; what is held or flies passes over them.</summary>
static class SortingLayers
{
    internal const string Sea = "Sea", Shallows = "Shallows", Foam = "Foam", Shore = "Shore", Ground = "Ground", Flowers = "Flowers", Healing = "Healing", Objects = "", Clouds = "Clouds", Drag = "Drag", Sky = "Sky", TutorialMask = "TutorialMask";

    internal static void Use()
    {
        (Drawing.Layers, Drawing.GroundLayer, Drawing.AirLayer) = ([Sea, Shallows, Foam, Shore, Ground, Flowers, Healing, Objects, Clouds, Drag, Sky, TutorialMask], Flowers, Clouds);
        // Lessons dim the field and all that stands round it, but not what they talk about.
        Drawing.Front = (TutorialMask, (int)SortOrderGroup.Tutorial);
    }
}
