namespace Qel.Vo;

public static class PlaygroundLayerLog
{
    public static void Log(this PlaygroundLayer layer)
    {
        foreach (var (cell, part) in layer.Occupants) Engine.Log.Info($"{cell} - {part}");
    }
}
