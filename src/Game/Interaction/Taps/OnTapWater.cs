namespace Qel.Vo;

/// <summary>Water heals the land around it.</summary>
public sealed class OnTapWater : OnTapAction
{
    const float PourSeconds = .24f;

    bool isPopupOpen;

    [Inject] internal WaterHealController? _waterHealController;

    StaticActorConfig? Config => Target.GetConfig() as StaticActorConfig;

    /// <summary>Nobody should waste it by mistake.</summary>
    public override bool IsNeedToShowConfirmPopap() => isPopupOpen = Core.GroundLayer.IsNoLockedTilesAmongOpen();

    public override bool Launch()
    {
        var isConfirmed = isPopupOpen || Config is { ConfirmTap: true };
        if (!isConfirmed && Core.GroundLayer.IsNoLockedTilesAmongOpen()) return false;
        if (StaticTarget is not { } water || !water.IsTapActionEnabled) return false;
        // It is seen a little longer than it can be used.
        water.IsTapActionEnabled = false;
        water.SetColliderActive(false);
        if (Object.Find<WaterSkeletonAnimator>() is { } animator)
        {
            animator.SetSpriteActive(false);
            animator.PlayAnimation(WaterSkeletonAnimator.GroundTapAnimation, false);
        }
        _waterHealController?.Heal(Config?.Activation_1 ?? 0, water.TilePosition);
        DestroyActor(PourSeconds);
        return false;
    }
}
