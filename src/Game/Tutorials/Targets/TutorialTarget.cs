namespace Qel.Vo;

/// <summary>Where things of the field and of the interface are on the screen, and those that lessons often talk about.</summary>
public static class TutorialTarget
{
    /// <summary>In pixels; nothing while it cannot be seen.</summary>
    public static Box? AreaOf(Component? target)
    {
        if (!target.IsAlive() || !target.Object.IsAwake) return null;
        if (target is Actor actor) return actor.ActorVisual?.Bounds is { } seen ? OnScreen(seen) : null;
        return target.Object.FindUp<Canvas>() switch
        {
            null => target.Object.FindBelow<Figure>(asleepToo: false)?.Bounds is { } figure ? OnScreen(figure) : null,
            WorldCanvas => OnScreen(target.Object.Rect.WorldArea),
            _ => target.Object.Rect.WorldArea,
        };
    }

    /// <summary>The sign of a zone that can be opened now.</summary>
    public static StatusEntity? ReadySign() =>
        CampCloudsModule.Instance?.GetAllInteractableGroups().Find(group => !group.IsPrimeGroup && group.UnlockAreaContainer!.IsAbleToUnlock)?.UnlockAreaContainer!.OpenSign;

    /// <summary>The first one in the interface.</summary>
    public static Component? Part<T>() where T : Component => Scene.First<T>();

    static Box? OnScreen(Box world) => Camera.Main is { } camera ? new(camera.ToScreen(new(world.Min, 0)), camera.ToScreen(new(world.Max, 0))) : null;
}
