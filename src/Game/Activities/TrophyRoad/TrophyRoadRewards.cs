using Step = Qel.Vo.Configs.IngameActivityTrophyRoadConfigStorage.TrophyRoadStepConfig;

namespace Qel.Vo;

/// <summary>The prizes of each step of the road, and which of them are collected. Collected prizes wait in the camp.</summary>
public sealed class TrophyRoadRewards(IngameActivityItem trip)
{
    // The last step that gives a carving. Later steps give another prize, since the camp then has all the carvings its zones need. Uncollected ones count as given.
    readonly int _lastCarving = trip.Road.FirstOrDefault().FreeConfig is { actor_static: var carving }
        ? ZonesConfigStorage.Instance.GetMaxRequiredTotemsCount(carving) - Camp.GetCollectedAreaActorCount(carving) - Camp.UnclaimedBubbleRewards.CountOf(carving)
            + trip.TrophyRoadItem.TakeRewardFreeCount - trip.TrophyRoadItem.TakeAlternativeCount
        : 0;

    static CampModel Camp => PlayerProfile.Instance.CampModel;
    IngameActivityTrophyRoadItem Taken => trip.TrophyRoadItem;

    public bool HasTicket => trip.IsPremiumActivated;

    /// <summary>Whether the prize of a step is collected. Steps count from 1.</summary>
    public bool IsTaken(int step, bool isFree) => (isFree ? Taken.TakeRewardFreeCount : Taken.TakeRewardPremiumCount) >= step;

    public bool CanTake(int step, bool isFree) => trip.ReachedSteps >= step && !IsTaken(step, isFree) && (isFree || trip.IsPremiumActivated);

    public (Enum Type, int Count) Reward(Step step, int number, bool isFree)
    {
        var row = step.FreeConfig.is_free == isFree ? step.FreeConfig : step.PaidConfig;
        return isFree && number > _lastCarving
            ? (Thing(step.FreeConfig.static_alternative_reward, step.FreeConfig.dynamic_alternative_reward), step.FreeConfig.alternative_count)
            : (Thing(row.actor_static, row.actor_dynamic), row.count);
    }

    /// <summary>Collects all ready prizes and returns them.</summary>
    public List<(Enum Type, int Count, int Step, bool IsFree)> TakeAll()
    {
        var (all, road) = (new List<(Enum, int, int, bool)>(), trip.Road);
        for (var number = 1; number <= road.Count; number++)
            foreach (var isFree in (bool[])[true, false])
            {
                if (!CanTake(number, isFree)) continue;
                // Carvings appear in a bubble in the camp; other prizes come with the trailer.
                var (reward, isCarving) = (Reward(road[number - 1], number, isFree), isFree && number <= _lastCarving);
                for (var i = 0; i < reward.Count; i++) (isCarving ? Camp.UnclaimedBubbleRewards : Camp.UnclaimedTrailerRewards).AddUnclaimed(reward.Type);
                if (!isFree) Taken.TakeRewardPremiumCount++;
                else
                {
                    Taken.TakeRewardFreeCount++;
                    if (!isCarving) Taken.TakeAlternativeCount++;
                }
                all.Add((reward.Type, reward.Count, number, isFree));
            }
        return all;
    }

    static Enum Thing(ActorStaticType type, ActorDynamicType bird) => type != ActorStaticType.Undefined ? type : bird;
}
