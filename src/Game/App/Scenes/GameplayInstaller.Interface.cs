namespace Qel.Vo;

partial class GameplayInstaller
{
    static void BindInterface(Container container)
    {
        container.Add(Single<HudPoolSpawnStrategy>);
        container.Add(Single<FieldHudContainer>, atOnce: true);
        container.Add(Single<OnTapPopup>, atOnce: true);
        container.Add(Single<LongTapVisualizationController>, atOnce: true);
        container.Add(_ => new ArrowCompassController());
    }
}
