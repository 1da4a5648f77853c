namespace Qel.Vo;

/// <summary>Layers of the field, back to front. All up to the ground is kept as a picture.</summary>
static class SortingLayers
{
    internal const string Sea = "Sea", Shallows = "Shallows", Foam = "Foam", Shore = "Shore", Ground = "Ground", Flowers = "Flowers", Healing = "Healing", Objects = "", Drag = "Drag", Clouds = "Clouds", TutorialMask = "TutorialMask";

    internal static void Use() => (Drawing.Layers, Drawing.GroundLayer) = ([Sea, Shallows, Foam, Shore, Ground, Flowers, Healing, Objects, Drag, Clouds, TutorialMask], Flowers);
}
