namespace Qel.Vo;

/// <summary>Finds parts of the field and the interface that tutorials point to, and their areas on the screen.</summary>
public static class TutorialTarget
{
    /// <summary>The area in pixels. Null when the target is not visible.</summary>
    public static Box? AreaOf(Component? target)
    {
        if (!target.IsAlive() || !target.Object.IsAwake) return null;
        if (target is Actor actor) return actor.ActorVisual?.Bounds is { } seen ? OnScreen(seen) : null;
        return target.Object.FindUp<Canvas>() switch
        {
            null => Around(target.Object),
            WorldCanvas => OnScreen(target.Object.Rect.WorldArea),
            _ => WithName(target.Object),
        };
    }

    /// <summary>The same, with the labels over a thing and the birds that work on it.</summary>
    internal static Box? AreaWithCompany(Component? target)
    {
        if (AreaOf(target) is not { } area || target is not ActorStatic thing) return AreaOf(target);
        var labels = thing.Object.All<WorldCanvas>(asleepToo: false).Select(label => OnScreen(label.Object.Rect.WorldArea));
        var birds = thing.ActorsLayer.DynamicActors.OfType<ActorAnimal>().Where(bird => bird.TargetTile != null && bird.TargetTile == thing.CurrentTileData).Select(AreaOf).Where(bird => bird?.Overlaps(area) == true);
        return labels.Concat(birds).OfType<Box>().Aggregate(area, (all, part) => all.With(part));
    }

    /// <summary>The sign of a zone that can be opened now.</summary>
    public static StatusEntity? ReadySign() =>
        CampCloudsModule.Instance?.GetAllInteractableGroups().Find(group => !group.IsPrimeGroup && group.UnlockAreaContainer!.IsAbleToUnlock)?.UnlockAreaContainer!.OpenSign;

    public static Button? ShopButton() => Scene.First<ShopIcon>()?.Object.Find<Button>();
    public static Button? PlayButton() => Scene.First<PlayButton>()?.Object.Find<Button>();

    /// <summary>The card for these goods in the open shop.</summary>
    public static ShopWindowCardUnlocked? ShopCard(Enum goods) => Scene.All<ShopWindowCardUnlocked>().Find(card => goods.Equals(card.ShopItemConfig?.GetGoods()));

    /// <summary>If the target is in a list, scrolls it into view.</summary>
    public static void Reveal(Component? target)
    {
        if (target?.Object.FindUp<Scroll>() is { } list) list.Place = list.PlaceOf(target);
    }

    // Includes everything that is drawn as part of the thing, such as its label.
    static Box? Around(SceneObject thing)
    {
        Box[] parts = [.. thing.All<Drawn>(asleepToo: false).Select(part => part.Bounds)];
        return parts.Length == 0 ? null : OnScreen(new(parts.Select(part => part.Min).Aggregate(Vector2.Min), parts.Select(part => part.Max).Aggregate(Vector2.Max)));
    }

    // Includes the name of a button, which sticks out below it.
    static Box WithName(SceneObject thing)
    {
        var area = thing.Rect.WorldArea;
        return thing.Find<ButtonWidget>() != null && thing.FindBelow<Text>(asleepToo: false)?.Object.Rect.WorldArea is { } name
            ? new(Vector2.Min(area.Min, name.Min), Vector2.Max(area.Max, name.Max))
            : area;
    }

    static Box? OnScreen(Box world) => Camera.Main is { } camera ? new(camera.ToScreen(new(world.Min, 0)), camera.ToScreen(new(world.Max, 0))) : null;
}
