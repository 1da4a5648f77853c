using Minigames.Scripts.UI;
using MiniGames.UI;

namespace Qel.Vo;

/// <summary>Registers the templates of all windows. A window that is missing here cannot be shown.</summary>
static class WindowCatalogue
{
    internal static void List()
    {
        Add<AnimalInformationWindow>();
        Add<AnimalPowerWindow>();
        Add<ApproveResetWindow>();
        Add<AskOpenShopPopup>();
        Add<AskSpendCrystalsPopup>();
        Add<AutoMergeInfoWindow>();
        Add<AutoMergeWindow>();
        Add<BatterySavePopup>();
        Add<BirdhouseBonusWindow>();
        Add<BirdhouseWindow>();
        Add<ChallengeRewardWindow>();
        Add<ChestBoostWindow>();
        Add<ClientUpdatePopup>();
        Add<ComingSoonWindow>();
        Add<DailyTradeInfoWindow>();
        Add<DailyTradeWindow>();
        Add<DebugSaveWidget>();
        Add<DiscoveryWindow>();
        Add<EnergyWindow>();
        Add<EnterRewardWindow>();
        Add<ExperienceInformationWindow>();
        Add<FinishEventPopup>();
        Add<GameSceneUI>();
        Add<GeneralTwoButtonPopup>();
        Add<IconPresentationWindow>();
        Add<IncubatorEggSelectionWindow>();
        Add<IncubatorWindow>();
        Add<IncubatorWindowInfo>();
        Add<IngameActivityEndWindow>();
        Add<IngameActivityInfoWindow>();
        Add<IngameActivitySpecialItemInfoWindow>();
        Add<IngameActivityStateWindow>();
        Add<IngameActivityTradeWindow>();
        Add<InfoWidget>();
        Add<LanguageWindow>();
        Add<LastBirdhouseSellWindow>();
        Add<LevelPlayWindow>();
        Add<LevelUpScreen>();
        Add<LoadBundleInfoPopup>();
        Add<LoseScreenWindow>();
        Add<MainInfoPanelWindow>();
        Add<MenuWindow>();
        Add<MergeActorLabelWidget>();
        Add<MergeLibraryWindow>();
        Add<MergeWindow>();
        Add<MinigamesRewardPopup>();
        Add<MinigamesWindow>();
        Add<NetworkErrorPopup>();
        Add<NotEnoughGemsWindow>();
        Add<OpenChestsWindow>();
        Add<OriginConnectWindow>();
        Add<PrivacyPopup>();
        Add<ProcessLockWidget>();
        Add<QuestCompleteWindow>();
        Add<OfferWindow>();
        Add<QuestGettingWindow>();
        Add<QuestWindow>();
        Add<CardKingGame.ResetPopup>();
        Add<Minigames.Games.lucky_dice.Scripts.ResetRewardsPopup>();
        Add<RateUsWindow>();
        Add<ResourceInfoWindow>();
        Add<RewardComebackWindow>();
        Add<RewardsInfoWindow>();
        Add<RewardWindow>();
        Add<SaveMergeWindow>();
        Add<SceneChangingWindow>();
        Add<SellItemWindow>();
        Add<SettingsWindow>();
        Add<ShopWindow>();
        Add<StarsWindow>();
        Add<StoreWindow>();
        Add<TermsOfUseWindow>();
        Add<TrashWindow>();
        Add<TravelWindow>();
        Add<TrophyRoadInfoWindow>();
        Add<TrophyRoadPremiumBuyWindow>();
        Add<TrophyRoadWindow>();
        Add<UnlockBigBubbleWindow>();
        Add<UpgradeBirdWindow>();
        Add<WaveInformationWindow>();
        Add<WinScreenWindow>();
        Add<YourPetsWindow>();
    }

    static void Add<T>() where T : Window, new() => Store.Add(new Dictionary<string, Func<T>> { [UIExtension.GetWindowAttribute(typeof(T))!.TemplatePath] = () => new() });
}
