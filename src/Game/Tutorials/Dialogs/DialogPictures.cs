namespace Qel.Vo;

/// <summary>The pictures beside the lines of a dialog: each object by the name of its type, and some animations.</summary>
static class DialogPictures
{
    const string DeadLand = "Tutorials/DeadLandFilm";
    const float Size = 92, Gap = 12;

    internal static TutorialStorage Storage => field ??= new()
    {
        _dialogIcons = Enum.GetValues<ActorStaticType>().Distinct().Select(type => ($"{type}", Icon: new TutorialStorage.SpriteData { ActorStaticType = type }))
            .Concat(Enum.GetValues<ActorDynamicType>().Distinct().Select(type => ($"{type}", Icon: new TutorialStorage.SpriteData { ActorDynamicType = type })))
            .DistinctBy(named => named.Item1).ToDictionary(named => named.Item1, named => Placed(named.Icon)),
        _animationDatas = new() { ["dead_land"] = new(DeadLand) },
    };

    internal static void List() => Store.Add(new Dictionary<string, Func<SceneObject>> { [DeadLand] = () => new DeadLandFilm().Object });

    static TutorialStorage.SpriteData Placed(TutorialStorage.SpriteData icon)
    {
        (icon.Size, icon.TextRightOffset) = (new(Size), Size + Gap);
        return icon;
    }
}
