namespace Qel.Vo;

public static class PlaygroundLayerLog
{
    /// <summary>Writes down what stands where.</summary>
    public static void Log(this PlaygroundLayer layer)
    {
        foreach (var (cell, part) in layer.Occupants) Engine.Log.Info($"{cell} - {part}");
    }
}
