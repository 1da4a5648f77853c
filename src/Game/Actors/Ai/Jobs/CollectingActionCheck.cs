namespace Qel.Vo.AI;

/// <summary>Checks which things birds may work on.</summary>
public static class CollectingActionCheck
{
    /// <summary>Whether the thing is used up. Things without health never are.</summary>
    public static bool IsCollectingCountLimitReached(ActorStatic? plant) =>
        plant?.StaticData is IActorHp && plant.Object.FindBelow<ActorCollectingHpChangeComponent>() is { CurrentHP: < 1 };

    // The cheap checks come first: most things give nothing, and counting the working birds takes longest.
    public static bool IsCollectingPossible(ActorAnimal animal, ActorStatic? plant) =>
        plant.IsAlive() && plant.GetConfig()?.Params.HaveParam(StaticActorConfig.CollectingDurationParam) == true && plant.StaticData is not IActorReadyToCollect { IsReadyToCollect: false } && IsOnVisibleLivingLand(plant)
        && !IsCollectingCountLimitReached(plant) && !IsLimitReached(plant, animal);

    /// <summary>True when all cells of the thing are living land without clouds.</summary>
    public static bool IsOnVisibleLivingLand(ActorStatic plant)
    {
        foreach (var cell in plant.ActorForm.GetFormPosWithCache(plant.TilePosition))
            if (plant.GroundLayer.GetTileData(cell) is not { IsUnderClouds: false } tile || !tile.IsAlive()) return false;
        return true;
    }

    public static bool IsBuildingPossible(ActorAnimal animal, TileData tile) =>
        animal.ActorsLayer.GetStaticActorAt(tile.position) is ActorConstruction site && animal.GroundLayer.IsLandAlive(site) && !IsLimitReached(site, animal);

    public static bool IsAttackPossible(ActorAnimal animal, TileData tile) =>
        animal.ActorsLayer.GetStaticActorAt(tile.position) is ActorStaticEnemy enemy && animal.GroundLayer.IsAvailableToAction(tile) && !IsLimitReached(enemy, animal);

    public static bool IsAttackPossible(ActorAnimal animal, ActorBugEnemy bugEnemy) =>
        animal.DataAnimal is { } data && Vector3.Distance(animal.TransformPosition, bugEnemy.TransformPosition) < data.AttackRange;

    /// <summary>True without a controller, since then nobody may work.</summary>
    public static bool IsLimitReached(ActorStatic? target, ActorAnimal? except) => BaseAnimalController.Instance?.IsActingAnimalsLimitReached(target, except) ?? true;
}
