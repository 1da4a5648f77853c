namespace Qel.Vo;

partial class ActorStaticWaterGenerator
{
    internal ActorStaticWaterGenerator()
    {
        Build(StaticTemplate(this, [
            _waterSpawnFXPosition = Point().Put(0, -120),
            ShownOverField(_progressBar = Bar(Art.ui_fill_leaf).Size(84, 18)).Put(0, 44),
        ]));
        _waterSpawnFXTemplate = () => WaterVFXParticles.Current.Splash();
    }
}
