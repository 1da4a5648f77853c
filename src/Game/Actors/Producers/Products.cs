namespace Qel.Vo;

/// <summary>How things come out of others.</summary>
static class Products
{
    /// <summary>Glides from there to its cell and grows on the way.</summary>
    internal static void ComeFrom(this ActorStatic product, Vector3 place, float growSeconds, float size = 0)
    {
        product.FixPos(place);
        product.Object.Scale = new(size);
        product.ScaleTo(1, growSeconds);
    }

    /// <summary>A period is a second at least: with less, time that has passed would never be made up for.</summary>
    internal static int AtLeastASecond(int seconds) => Math.Max(1, seconds);

    /// <summary>Runs once the level stands, unless the thing is gone by then.</summary>
    internal static void WhenLevelStands(this ActorStatic actor, Action setUp) => actor.GroundLayer.InvokePostInit(() =>
    {
        if (actor.IsAlive()) setUp();
    });

    internal static void SayThereIsNoRoom(this ActorStatic actor) =>
        actor.GameplayHints?.ShowStylizedHint("[hint_need_more_space]", actor.WorldPosition, HintStyle.Red);
}
