using Engine;
using Qel.Vo;
using Qel.Vo.Configs;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Every place as it is when a new player comes there: the camp, the levels and both trips, one after the other.</summary>
sealed class Places : Page
{
    public override SceneObject Open() => Layers([new Camera { Size = 8, RestingSizes = [8] }, new Journey()]);

    sealed class Journey : Component
    {
        protected override void OnStarted() => Travel().Forget();

        async Task Travel()
        {
            await ConfigsLocalLoader.LoadLocalConfigs();
            AssetCatalogue.List();
            var camera = Object.Scene!.Root.All<Camera>().First();
            foreach (var level in Store.Find<LevelsCatalog>("Levels/LevelsCatalog")!._levels)
            {
                var preset = level.LoadLevelPreset()!;
                var land = new Land(preset.MapData, preset.LevelBiome);
                camera.Size = level.LevelId == GameLevelManager.CampLevelID ? preset.LevelData.CameraBoundOffset.Y * .8f : preset.LevelData.PublicStartZoomFromTo.X;
                camera.Object.Position = new(preset.LevelData.ScreenCenter, camera.Object.Position.Z);
                Object.Add(land);
                await Wait.Seconds(6);
                land.Object.Destroy();
                await Wait.Frame;
            }
        }
    }
}
