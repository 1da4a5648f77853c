namespace Interaction.Tests;

/// <summary>Things are tapped on a small meadow of the real game. Time passes only when a test calls Pass.</summary>
public abstract class TapTest : FieldTest
{
    protected TapTest(int level, params string[] rows) : base(level, rows) => TimeController.IsGameplayPaused = true;

    protected static ResourcesModel Purse => PlayerProfile.Instance.ResourcesModel;
    protected static List<DynamicBubbleItemData> Bubbles => [.. Layer.DynamicActors.Select(actor => actor.Data).OfType<DynamicBubbleItemData>()];

    protected override void Restart()
    {
        TimeController.IsGameplayPaused = false;
        base.Restart();
        TimeController.IsGameplayPaused = true;
    }

    /// <summary>Fills the field with stones, except for this many tiles.</summary>
    protected static void Crowd(int free)
    {
        foreach (var tile in Ground.GetNearestFreeAliveTiles(default).Skip(free)) Put(ActorStaticType.Stone_2, tile.position.X, tile.position.Y);
    }

    /// <summary>Takes the stones away.</summary>
    protected static void Clear()
    {
        foreach (var stone in Layer.StaticActors.Where(actor => actor.StaticData!.ObjectType == ActorStaticType.Stone_2).ToList()) Layer.DestroyActor(stone, 0);
    }

    protected static int Count(ActorStaticType type) => Layer.StaticActors.Count(actor => actor.StaticData!.ObjectType == type);
}
