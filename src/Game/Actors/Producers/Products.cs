namespace Qel.Vo;

/// <summary>How things come out of others.</summary>
static class Products
{
    const float GrowSeconds = 1, LeapHeight = .7f;

    /// <summary>A number or text of its type; nothing for a type without a row.</summary>
    internal static ConfigParam? Param(this Actor actor, string name) => actor.GetConfig()?.Params.GetParam(name);

    /// <summary>What it gives of its own; 0 for nothing.</summary>
    internal static int DropOf(ActorStatic actor) => actor.GetConfig() is StaticActorConfig row ? row.Drop_ID : 0;

    /// <summary>Glides from there to its cell and grows on the way.</summary>
    internal static void ComeFrom(this ActorStatic product, Vector3 place, float growSeconds = GrowSeconds, float size = 0)
    {
        product.FixPos(place);
        product.Object.Scale = new(size);
        product.ScaleTo(1, growSeconds);
    }

    /// <summary>Leaps from there to its cell. Where nothing else is to happen then, it settles with a bounce.</summary>
    internal static void LeapOut(this ActorStatic product, Vector3 place, Action? onLanded = null)
    {
        product.FixPos(place);
        product.VisualRoot.JumpTo(product.VisualRoot.Position, LeapHeight, Actor.ShiftTime);
        product.PositionFixRoutine.OnPositionFixed = onLanded ?? (() => product.GetActorComponent<ActorSpawnScaleAnimation>()?.RunAnimation());
    }

    /// <summary>A period is a second at least: with less, time that has passed would never be made up for.</summary>
    internal static int AtLeastASecond(int seconds) => Math.Max(1, seconds);

    /// <summary>Runs once the level stands, unless the thing is gone by then.</summary>
    internal static void WhenLevelStands(this ActorStatic actor, Action setUp) => actor.GroundLayer.InvokePostInit(() =>
    {
        if (actor.IsAlive()) setUp();
    });

    /// <summary>One thing of a list comes out of it onto the nearest free tile within its reach.</summary>
    internal static void LayDown(this ActorStatic actor, int dropId)
    {
        if (actor.GroundLayer.GetFreeTileByRadius(actor, actor.Param("spawn_radius")).FirstOrDefault() is not { } tile) actor.SayThereIsNoRoom();
        else actor.ActorsLayer.SpawnNewStaticActor(DropConfigStorage.Instance.GetDropByChance(dropId), tile.position, SpawnCause.Undefined)?.ComeFrom(actor.WorldPosition);
    }

    internal static void SayThereIsNoRoom(this ActorStatic actor) =>
        actor.GameplayHints?.ShowStylizedHint("[hint_need_more_space]", actor.WorldPosition, HintStyle.Red);
}
