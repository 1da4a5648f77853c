using Engine;
using Nuvi.Sketch;
using Qel.Utils;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;
using Qel.Vo.UI;

namespace Gallery.Pages;

/// <summary>Windows that give, sell or ask something, one after the other, over the camp.</summary>
sealed class GiftWindows : WindowPage
{
    // Things put on the field for a window, removed before the next one.
    static readonly List<ActorStatic> _put = [];

    protected internal override IReadOnlyDictionary<string, Action> Shown { get; } = new Dictionary<string, Action>
    {
        ["chest"] = () => Put(ActorStaticType.Chest_wooden_1).OnTapAction(),
        ["locked"] = () => Put(ActorStaticType.Chest_7).OnTapAction(),
        ["energy"] = () =>
        {
            PlayerProfile.Instance.ResourcesModel[ResourceType.Energy] = 12;
            UIManager.Instance.Show<EnergyWindow>(new EnergyWindowArg(IsEnergyNotEnough: true));
        },
        ["full"] = () =>
        {
            PlayerProfile.Instance.ResourcesModel[ResourceType.Energy] = 30;
            UIManager.Instance.Show<EnergyWindow>();
        },
        ["free"] = () =>
        {
            PlayerProfile.Instance.BonusModel.AddBonus(UserBonusConfigStorage.Instance.GetBonus(9003)!);
            UIManager.Instance.Show<EnergyWindow>();
        },
        ["sell"] = () => UIManager.Instance.Show<SellItemWindow>(new SellItemWindowArgs(() => { }, Put(ActorStaticType.Birdhouse_2).Data!)),
        ["bin"] = () => UIManager.Instance.Show<TrashWindow>(new TrashWindowArgs(0, Put(ActorStaticType.Stone_2))),
        ["roof"] = () => UIManager.Instance.Show<LastBirdhouseSellWindow>(),
        ["bubble"] = () =>
        {
            var bubble = new BigBubbleItemData(ActorDynamicType.Big_bubble, default);
            bubble.AddToSpawn(ActorStaticType.Plant_5);
            UIManager.Instance.Show<UnlockBigBubbleWindow>(new UnlockBigBubbleWindowArgs(() => { }, bubble));
        },
        ["prize"] = () => UIManager.Instance.Show<RewardsInfoWindow>(new RewardsInfoWindowArgs(ActorStaticType.Chest_wooden_1, ActorsHelpers.GetLocalizedName(ActorStaticType.Chest_wooden_1))),
        ["days"] = () => UIManager.Instance.Show<EnterRewardWindow>(new EnterRewardWindowArgs(3, new Qel.Vo.Rewards.EnterRewardManager().GetConfigs())),
        ["back"] = () =>
        {
            PlayerProfile.Instance.CampModel.BirdPointModel.BirdPoints = 30;
            PlayerProfile.Instance.StatisticsModel.ExitFromGameTime = 0;
            new SceneContextEvent(SceneContextEvent.ContextState.Activate, ActiveScene.GameScene).Invoke();
        },
        ["merge"] = () =>
        {
            foreach (var type in (ActorStaticType[])[ActorStaticType.Plant_2, ActorStaticType.Coin_silver, ActorStaticType.Bricks_1, ActorStaticType.DragonTrees_8])
                for (var i = 0; i < 3; i++) Put(type);
            UIManager.Instance.Show<AutoMergeWindow>();
        },
        ["merging"] = () => UIManager.Instance.Show<AutoMergeInfoWindow>(),
        ["hatching"] = () => UIManager.Instance.Show<IncubatorWindowInfo>(),
        ["nothing"] = () =>
        {
            foreach (var thing in FieldHost.Field.ActorsLayer.StaticActors.ToArray()) FieldHost.Field.ActorsLayer.DestroyActor(thing, 0);
            UIManager.Instance.Show<AutoMergeWindow>();
        },
        ["wish"] = () => Trade(things: 0),
        ["trade"] = () => Trade(things: 2),
        ["traded"] = () =>
        {
            Trade(things: 3);
            Quest.GotCount = Quest.NeedCountAll;
        },
        ["trading"] = () => UIManager.Instance.Show<DailyTradeInfoWindow>(),
        ["house"] = () =>
        {
            var house = (ActorBirdhouse)Put(ActorStaticType.Birdhouse_2);
            foreach (var type in (ActorDynamicType[])[ActorDynamicType.duck2, ActorDynamicType.chicken1, ActorDynamicType.goose1])
            {
                var bird = (ActorAnimal)FieldHost.Field.ActorsLayer.SpawnNewDynamicActor(type, house.TransformPosition, false, false)!;
                bird.DataAnimal!.CurrentEnergy = 0;
                house.OnAnimalEnterHouse(bird.AI);
            }
            UIManager.Instance.Show<BirdhouseWindow>(new BirdhouseWindowArgs(house));
        },
        ["second"] = () => UIManager.Instance.Show<BirdhouseBonusWindow>(new BirdhouseBonusWindowArgs(BirdhousesContainer.GetAllBirdsInHouses()[0], _ => { })),
        ["hatch"] = () => UIManager.Instance.Show<IncubatorWindow>(new IncubatorWindowArgs((IncubatorActor)Put(ActorStaticType.Incubator))),
        ["egg"] = () =>
        {
            foreach (var egg in (ActorStaticType[])[ActorStaticType.goose_egg1, ActorStaticType.Blue_jay_egg, ActorStaticType.Puffin_egg, ActorStaticType.Flamingo_egg, ActorStaticType.Hornbill_egg]) Put(egg);
            UIManager.Instance.Show<IncubatorEggSelectionWindow>(new IncubatorWindowArgs((IncubatorActor)Put(ActorStaticType.Incubator)));
        },
        ["warm"] = () =>
        {
            var basket = (IncubatorActor)Put(ActorStaticType.Incubator);
            basket.SetEgg(Put(ActorStaticType.goose_egg1));
            basket.IncubatorData.ReleaseBirdTimestamp -= 1200;
            UIManager.Instance.Show<IncubatorWindow>(new IncubatorWindowArgs(basket));
        },
        ["carving"] = () => UIManager.Instance.Show<AnimalPowerWindow>(new AnimalPowerWindowArgs(13, 277, 40, null, null) { Actor = ActorStaticType.MAD_Small_totem_bird, NeedActorCount = 1 }),
        ["points"] = () => UIManager.Instance.Show<AnimalPowerWindow>(new AnimalPowerWindowArgs(13, 30, 40, null, null) { Actor = ActorStaticType.MAD_Small_totem_bird, NeedActorCount = 1 }),
    };

    static TradeQuest Quest => PlayerProfile.Instance.QuestModel.TradeQuest;

    static void Trade(int things)
    {
        Quest.TryUpdateDay();
        (Quest.CurrentTask, Quest.GotCount, Quest.CurrentBonusStep) = (new() { ItemType = ActorStaticType.Plant_5, Count = 3 }, 0, things + 2);
        for (; things > 0; things--) Put(ActorStaticType.Plant_5);
        UIManager.Instance.Show<DailyTradeWindow>();
    }

    static ActorStatic Put(ActorStaticType type)
    {
        var field = FieldHost.Field;
        if (field.GroundLayer.GetNearestFreeAliveTile(default) == null)
        {
            foreach (var old in _put.Where(old => old.IsAlive())) field.ActorsLayer.DestroyActor(old, 0);
            _put.Clear();
        }
        var thing = field.ActorsLayer.SpawnNewStaticActor(type, field.GroundLayer.GetNearestFreeAliveTile(default)!.position, SpawnCause.Undefined)!;
        _put.Add(thing);
        return thing;
    }
}
