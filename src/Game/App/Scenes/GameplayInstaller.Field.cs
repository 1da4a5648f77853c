namespace Qel.Vo;

partial class GameplayInstaller
{
    static void BindField(Container container)
    {
        container.Add(Single<LayersLoader>);
        container.Add(Single<ScreenPointConverter>);
        container.Add(Single<WaterHealController>, atOnce: true);
    }
}
