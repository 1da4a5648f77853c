namespace Qel.Vo;

partial class ArrowCompassController
{
    // Under everything that stands round the field, and under questions about things on it.
    const int Order = -15;

    readonly SceneObject _borderRect;

    internal ArrowCompassController()
    {
        var arrows = Layers([]);
        compassStackPools = Enum.GetValues<GlobalEnums.ArrowCompassType>().ToDictionary(type => type, _ => new SceneObjectStackPool<ArrowCompass>(() => new ArrowCompass().Object, arrows));
        Build(new SceneObject(new Canvas { Order = Order }, [_borderRect = Layers([]).Fill(160, 130, 150, 195), arrows]));
    }
}
