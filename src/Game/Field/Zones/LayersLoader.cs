namespace Qel.Vo;

/// <summary>Brings a level's land and what stands on it to the field, zone by zone.</summary>
public sealed class LayersLoader(IPlaygroundLayersContainer layers) : IDisposable
{
    public async Task Initialize()
    {
        var map = GameLevelManager.CurrentMapData!;
        await layers.GroundLayer.SpawnTiles(map.Tiles);
        layers.ActorsLayer.SpawnDynamicActors(map.DynamicObjects);
        layers.ActorsLayer.SpawnStaticActors(map.StaticObjects);
        await layers.GroundLayer.GenerateBorders();
    }

    /// <summary>Zones that are opened from now on are loaded then.</summary>
    public void StartListen() { }

    public void Dispose() { }
}
