namespace Qel.Vo;

partial class ActorStaticQuestFountain
{
    internal ActorStaticQuestFountain() => Build(RunningWater(this).Holding([
        _itemReadyPopupLazy = Later(() => new ItemReadyPopup(450)),
    ]));

    /// <summary>The parts of every fountain: a still picture, and a puppet with moving water.</summary>
    internal static SceneObject RunningWater(ActorStatic fountain)
    {
        var (still, moving) = (new SpriteRendererActorVisual(), new Puppet { Clips = FountainAnimation.Clips });
        return StaticTemplate(fountain, [moving], still).With(new FountainAnimation { _animation = moving, _still = still });
    }
}
