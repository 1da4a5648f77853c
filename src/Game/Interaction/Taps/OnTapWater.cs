namespace Qel.Vo;

/// <summary>Heals the land around the water.</summary>
public sealed class OnTapWater : OnTapAction
{
    const float PourSeconds = .24f;

    bool isPopupOpen;

    [Inject] internal WaterHealController? _waterHealController;

    StaticActorConfig? Config => Target.GetConfig() as StaticActorConfig;

    /// <summary>Asks before water is used while no open land needs it.</summary>
    public override bool IsNeedToShowConfirmPopap() => isPopupOpen = Core.GroundLayer.IsNoLockedTilesAmongOpen();

    public override bool Launch()
    {
        var isConfirmed = isPopupOpen || Config is { ConfirmTap: true };
        if (!isConfirmed && Core.GroundLayer.IsNoLockedTilesAmongOpen()) return false;
        if (StaticTarget is not { } water || !water.IsTapActionEnabled) return false;
        // Blocks further taps while the animation of the water still plays.
        water.IsTapActionEnabled = false;
        water.SetColliderActive(false);
        if (Object.Find<WaterSkeletonAnimator>() is { } animator)
        {
            animator.SetSpriteActive(false);
            animator.PlayAnimation(WaterSkeletonAnimator.GroundTapAnimation, false);
        }
        _waterHealController?.Pour(Config?.Activation_1 ?? 0, water.TilePosition);
        DestroyActor(PourSeconds);
        return false;
    }
}
