namespace Qel.Vo;

partial class ArrowCompassController
{
    // Draws the arrows below all other interface around the field.
    const int Order = -5;

    readonly SceneObject _borderRect;

    internal ArrowCompassController()
    {
        var arrows = Layers([]);
        compassStackPools = Enum.GetValues<GlobalEnums.ArrowCompassType>().ToDictionary(type => type, _ => new SceneObjectStackPool<ArrowCompass>(() => new ArrowCompass().Object, arrows));
        Build(new SceneObject(new Canvas { Order = Order }, [_borderRect = Layers([]).Fill(160, 130, 150, 195), arrows]));
    }
}
