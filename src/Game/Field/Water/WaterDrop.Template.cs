namespace Qel.Vo;

partial class WaterDrop
{
    internal WaterDrop(Sprite look, Effect trail) => Build(new SceneObject(null, [
        _rootParticleSystem = new SceneObject(null, [
            new Particles { Effect = trail, Layer = SortingLayers.Drag },
            _look = new Figure { Sprite = look, Layer = SortingLayers.Drag, Order = 1 }.Put(0, 0, 1.3f),
        ]),
    ]));
}
