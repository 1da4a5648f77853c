using Engine;
using Qel.Vo;
using Qel.Vo.Configs;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Every place as a new player finds it: the camp, the levels and both trips, one after the other. Drag with the mouse; the wheel zooms.</summary>
sealed class Places : Page
{
    public override SceneObject Open()
    {
        var camera = new CameraBehaviour(new Camera());
        return Layers([new SceneObject(camera, [camera.Camera]), new Journey(camera)]);
    }

    sealed class Journey(CameraBehaviour camera) : Component, IFrame
    {
        bool _goesOn;

        // Escape and Space open the next place.
        public void OnFrame() => _goesOn |= Input.WentDown(ConsoleKey.Spacebar) || Input.WentDown(ConsoleKey.Escape);

        protected override void OnStarted() => Travel().Forget();

        async Task Travel()
        {
            await ConfigsLocalLoader.LoadLocalConfigs();
            AssetCatalogue.List();
            foreach (var level in Store.Find<LevelsCatalog>("Levels/LevelsCatalog")!._levels)
            {
                var preset = level.LoadLevelPreset()!;
                var land = new Land(preset.MapData, preset.LevelBiome);
                Object.Add(land);
                camera.Configurate(preset.LevelData);
                camera.IsActive = true;
                _goesOn = false;
                await Wait.Until(() => _goesOn);
                land.Object.Destroy();
                await Wait.Frame;
            }
        }
    }
}
