using Engine;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;
using Qel.Vo.Events;
using Qel.Vo.Events.Game;

namespace Gallery.Pages;

/// <summary>The HUD of an experienced player. --level names another level, --thing the object to select (a name from objects.tsv), --language the language.</summary>
sealed class Hud : PlacePage
{
    protected internal override void Prepare(PlayerProfile player)
    {
        player.CampModel.OpenedTileGroups.Add(3);
        if (!player.LevelsModel.IsLevelDataExist(7)) player.LevelsModel.SetCompletedCount(6);
        (player.ResourcesModel[ResourceType.Coin], player.ResourcesModel[ResourceType.Stone], player.ResourcesModel[ResourceType.Crystal]) = (12450, 860, 75);
        player.CampModel.BirdPointModel.MaxBirdPower = 20;
    }

    protected override async Task Play(SceneObject guide)
    {
        new OnboardingUIConditionUpdateEvent(false).Invoke();
        var field = FieldHost.Field;
        if (PlayerProfile.Instance.LevelsModel.IsChallengeByDefault(GameLevelManager.CurLevelID) && Scene.First<GameSceneUI>()!.Object.All<CountdownTimeItem>() is [var clock])
        {
            clock.Object.Active = true;
            clock.SetTime(134, 180);
            clock.StartTimer();
        }
        if (field.GroundLayer.GetNearestFreeAliveTile(default) is { } free) field.ActorsLayer.SpawnNewDynamicActor(ActorDynamicType.chicken2, field.ActorsLayer.CellConverter.CellToWorld(free.position), false, false);
        if (field.GroundLayer.GetNearestFreeAliveTile(default) is { } other) field.ActorsLayer.SpawnNewStaticActor(ActorStaticType.Coin_silver, other.position, SpawnCause.Undefined);
        await Wait.Seconds(1);
        // The camp has no storages for so much.
        PlayerProfile.Instance.ResourcesModel.UpdateBonusCounts(new Dictionary<ResourceType, int> { [ResourceType.Coin] = 20000, [ResourceType.Stone] = 3000 });
        var thing = Told("WRENFIELD_THING") ?? "chicken2";
        var touched = field.ActorsLayer.StaticActors.Cast<Actor>().Concat(field.ActorsLayer.DynamicActors).FirstOrDefault(actor => $"{actor.Data!.CurType}" == thing);
        if ((touched ?? Put(thing)) is { } target) new BottomPanelRequestedEvent { TargetActor = target }.Invoke();

        Actor? Put(string name) => Enum.TryParse<ActorStaticType>(name, out var type) && field.GroundLayer.GetNearestFreeAliveTile(field.ActorsLayer.CellConverter.WorldToCell(Camera.Main!.Object.WorldPosition)) is { } tile
            ? field.ActorsLayer.SpawnNewStaticActor(type, tile.position, SpawnCause.Undefined)
            : throw new ArgumentException($"There is no object {name}. The column name of content/objects.tsv has all.");
    }
}
