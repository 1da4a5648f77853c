namespace Qel.Vo;

partial class CampDailyRewardModule
{
    const string Taken = "#flower{display:none}#bud{display:inline}";

    readonly DailyChest _dailyChest;
    readonly CampObjectRestoreTimer _restoreTimer;
    readonly Figure _stand;

    internal CampDailyRewardModule() => Build(new SceneObject(new SortingGroup(),
    [
        _stand = new Figure { Sprite = Art.daily_stand, Material = Daylight.Things },
        _dailyChest = new DailyChest().Put(0, -6).Hidden(),
        _restoreTimer = new CampObjectRestoreTimer().Put(0, -90).Hidden(),
    ]).With(new Collider()));

    Figure FlyingChest(Vector3 place)
    {
        var chest = OpenScene.Place(new Figure { Layer = SortingLayers.Drag, Object = { Name = "Daily chest on its way", Position = place } });
        ActorsStorage.Instance.GetStorageData(ChestActorType)?.GetActorSpriteAsync(sprite => chest.Sprite = sprite);
        new Sequence(chest).Append(chest.ScaleTo(.6f, FlightSeconds / 2)).Append(chest.ScaleTo(1, FlightSeconds / 2));
        return chest;
    }
}
