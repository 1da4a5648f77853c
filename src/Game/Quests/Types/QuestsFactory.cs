namespace Qel.Vo.Quests;

public sealed class QuestsFactory(Container diContainer)
{
    public QuestBase CreateQuest(QuestConfig quest)
    {
        var made = Make(quest.cond);
        made.Configurate(quest);
        return made;
    }

    public T CreateQuestRewardItem<T>(QuestBase quest) where T : QuestRewardItem => diContainer.New<T>(quest);

    QuestBase Make(GlobalEnums.Conditions condition) => condition switch
    {
        GlobalEnums.Conditions.get_object => diContainer.New<QuestGetObject>(),
        GlobalEnums.Conditions.get_object_all => diContainer.New<QuestGetObjectAll>(),
        GlobalEnums.Conditions.time => diContainer.New<QuestTimer>(),
        GlobalEnums.Conditions.heal => diContainer.New<QuestHeal>(),
        GlobalEnums.Conditions.get_dynamic_object => diContainer.New<QuestGetDynamic>(),
        GlobalEnums.Conditions.merge => diContainer.New<QuestResource>(),
        GlobalEnums.Conditions.use or GlobalEnums.Conditions.activate => diContainer.New<QuestActivate>(),
        GlobalEnums.Conditions.score => diContainer.New<QuestScore>(),
        GlobalEnums.Conditions.merge_on_dry_tile => diContainer.New<QuestMergeDryTile>(),
        GlobalEnums.Conditions.merge_on_dead_tile => diContainer.New<QuestMergeDeadTile>(),
        GlobalEnums.Conditions.tap_dynamic => diContainer.New<QuestTapDynamic>(),
        GlobalEnums.Conditions.get_dynamic_all => diContainer.New<QuestGetDynamicAll>(),
        GlobalEnums.Conditions.spend_resources => diContainer.New<QuestResourceSpend>(),
        GlobalEnums.Conditions.sell_actor => diContainer.New<QuestSellActor>(),
        GlobalEnums.Conditions.merge_5 => diContainer.New<QuestMerge5>(),
        GlobalEnums.Conditions.harvest => diContainer.New<QuestHarvest>(),
        GlobalEnums.Conditions.complete_level => diContainer.New<QuestCompleteLevel>(),
        GlobalEnums.Conditions.harvest_chain => diContainer.New<QuestHarvestChain>(),
        GlobalEnums.Conditions.merge_chain => diContainer.New<QuestMergeChain>(),
        GlobalEnums.Conditions.sell_coins => diContainer.New<QuestSellCoins>(),
        GlobalEnums.Conditions.germinate => diContainer.New<QuestGerminate>(),
        GlobalEnums.Conditions.merge_any => diContainer.New<QuestMergeAny>(),
        GlobalEnums.Conditions.merge_any_5 => diContainer.New<QuestMergeAnyFiveActors>(),
        GlobalEnums.Conditions.spend_bird_energy => diContainer.New<QuestSpendBirdEnergy>(),
        GlobalEnums.Conditions.harvest_chain_any => diContainer.New<QuestHarvestChainAny>(),
        _ => throw new ArgumentOutOfRangeException(nameof(condition), $"No such quest type {condition}"),
    };
}
