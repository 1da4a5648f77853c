namespace Qel.Vo;

partial class ArrowCompassController
{
    // Under everything that stands round the field.
    const int Order = -5;

    readonly SceneObject _borderRect;

    internal ArrowCompassController()
    {
        var arrows = Layers([]);
        compassStackPools = Enum.GetValues<GlobalEnums.ArrowCompassType>().ToDictionary(type => type, _ => new SceneObjectStackPool<ArrowCompass>(() => new ArrowCompass().Object, arrows));
        Build(new SceneObject(new Canvas { Order = Order }, [_borderRect = Layers([]).Fill(160, 130, 150, 195), arrows]));
    }
}
