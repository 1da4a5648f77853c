using Minigames.Api;
using Qel.Vo.UI.RewardAnimation;

namespace Qel.Vo.Minigame;

/// <summary>Puts the prizes of the minigames into the camp's trailer.</summary>
public sealed class TovelMinigamesCallbackBus(IReadOnlyDictionary<string, IGameAnalytic> hubs) : CallbackBus(hubs)
{
    public override void GetReward(string gameId, string id, int count)
    {
        EventsDictionary[gameId].OnRewardEvent(id, count);
        for (var i = 0; i < count; i++) PlayerProfile.Instance.CampModel.UnclaimedTrailerRewards.AddUnclaimed(TypeOf(id));
    }

    public override void GetRewardAnimation(string gameId, string id, Vector3 position)
    {
        if (AnimationBuilder.Instance is not { } flights) return;
        flights.NewAnimationSequence().Append(flights.AnimateResource(new(TypeOf(id), new(position.X, position.Y)) { OffscreenTarget = OffscreenTargetType.Trailer }))
            .OnEnd(() => GlobalEnums.OneShotSoundType.LevelRewardDrop.PlayOnce());
    }

    public override void OpenShop(string gameId)
    {
        base.OpenShop(gameId);
        UIManager.Instance.Show<StoreWindow>();
    }

    // Cuts off the count: "Stone_2X2" is of the type Stone_2.
    static ActorStaticType TypeOf(string id) => Enum.TryParse<ActorStaticType>(id.Split('X')[0], out var type) ? type : ActorStaticType.chicken_egg1;
}
