namespace Qel.Vo;

partial class GameplayInstaller
{
    static void BindQuests(Container container)
    {
        container.Add(Single<QuestsFactory>);
        container.Add(MakeQuests);
        container.Add(_ => AnimationBuilder.Instance ?? new(), atOnce: true);
        container.Add(Single<BuyProcessor>);
        container.Add(Single<IconPresentationTweener>);
    }

    static QuestModuleBase MakeQuests(Container container) =>
        GameLevelManager.GetCurrentIngameActivityItem() is { } trip ? container.New<QuestModuleWithSilent>(trip.CompletedQuests)
        : GameLevelManager.IsCamp() ? container.New<QuestModuleCamp>(PlayerProfile.Instance.CampModel.CompletedQuests)
        : container.New<LevelQuestModule>();
}
