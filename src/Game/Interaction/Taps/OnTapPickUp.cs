namespace Qel.Vo;

/// <summary>Base of the things that a tap puts into the purse while there is room in it.</summary>
public abstract class OnTapPickUp : OnTapAction
{
    static ResourcesModel Purse => PlayerProfile.Instance.ResourcesModel;

    /// <summary>When the purse is full, also tells the player so and refuses the tap.</summary>
    protected bool IsPurseFull(ResourceType resource)
    {
        if (!Purse.IsStorageFull(resource)) return false;
        if (FullHint(resource) is { } hint) Hint(hint);
        Refuse();
        new AnalyticResourceOverflowEvent(resource).Invoke();
        return true;
    }

    /// <summary>Adds the resource to the purse and shows icons flying there. The part that does not fit stays on the cell.</summary>
    protected void Collect(ResourceType resource, int count, GlobalEnums.EarnSource source, Enum flyingIcon, int iconCount)
    {
        new ResourceTapEvent(Target, resource, count).Invoke();
        var earned = Purse.ResourcesCanBeCollectedCount(resource, count);
        Purse.AddResource(new ResourceChangingParams(resource, count).SetPosition(Target.TilePosition));
        Fly(flyingIcon, iconCount, GameLevelManager.GetInGameActivity().GetIngameActivityCurrency(resource) != resource);
        new AnalyticEarnVirtualCurrency(resource, source, earned, "").Invoke();
    }

    // On a trip, coins and bricks of the camp fly home, since the counters there show other resources.
    void Fly(Enum icon, int count, bool isForHome)
    {
        if (AnimationBuilder.Instance is not { } flights || CameraBehaviour is not { } view) return;
        var seen = Target.ActorVisual?.Bounds?.Centre ?? new(Target.TransformPosition.X, Target.TransformPosition.Y);
        flights.NewAnimationSequence().Append(flights.AnimateResource(new(icon, view.Camera.ToScreen(new(seen, 0)))
        {
            Amount = count,
            SkipScaleStage = true,
            FliesHome = isForHome,
        }));
    }

    static string? FullHint(ResourceType resource) => resource switch
    {
        ResourceType.Coin or ResourceType.MadagascarCoin or ResourceType.AtlantisCoin => "[hint_coins_storage_full]",
        ResourceType.Stone or ResourceType.MadagascarStone or ResourceType.AtlantisStone => "[hint_stone_storage_full]",
        _ => null,
    };
}
