namespace Qel.Vo;

// Cheats for developers.
partial class CampContext
{
    static PlayerProfile Player => PlayerProfile.Instance;

    static void CreateCheats()
    {
        CheatsWindow.AddButton("Camp level UP", () => GainLevels(1), forceClose: true);
        CheatsWindow.AddButton("Camp level UP 5 times", () => GainLevels(5), forceClose: true);
        CheatsWindow.AddButton("Camp 1 xp to level up", () => Player.ExperienceModel.TryAddExperience(Math.Max(0, Player.ExperienceModel.GetExpToLevelUp() - 1)));
        CheatsWindow.AddButton("Infinity energy", () => Player.BonusModel.AddBonus(UserBonusConfigStorage.Instance.Data.First(bonus => bonus.BonusType == BonusType.infinite_energy)));
        CheatsWindow.AddButton("Reset Event Cooldown", Player.IngameActivityModel.ResetCooldown);
        CheatsWindow.AddButton("Add +1 step to Bonus Reward (DT)", DailyTradeActorManager.TradeQuest.IncreaseRewardStep);
        // Level 1 is left out, because setting it would remove the record of level 0, the camp.
        CheatsWindow.AddChoice("Set lvl", [.. LevelSettingsStorage.Instance.GetLevels().Select(level => level.Level_ID).Where(level => level > 1 && !GameLevelManager.IsInGameActivity(level))], level => $"{level}", SetLevel);
        CheatsWindow.AddChoice("Add open zones totems", [.. ZonesConfigStorage.Instance.GetActorsNeededForZones()], type => ActorsHelpers.GetLocalizedName(type), GiveTotems);
    }

    static void GainLevels(int count)
    {
        var (experience, levels) = (Player.ExperienceModel, ProfileLevelConfigStorage.Instance);
        experience.TryAddExperience(experience.GetExpToLevelUp() + Enumerable.Range(experience.CurLevel + 2, count - 1).Sum(level => levels.GetLevelConfig(level)?.required_expirience ?? 0));
    }

    static void SetLevel(int level)
    {
        Player.LevelsModel.RemoveLevelData(Player.LevelsModel.CurrentLevel);
        Player.LevelsModel.SetCompletedCount(level - 1);
        UIManager.Instance.Show<LevelPlayWindow>(new LevelPlayWindowArg(level));
    }

    // Fills up to the highest number of totems that a single zone asks for.
    static void GiveTotems(ActorStaticType type) =>
        Player.CampModel.AddCollectedAreaActor(type, ZonesConfigStorage.Instance.GetMaxRequiredTotemsCount(type) - Player.CampModel.GetCollectedAreaActorCount(type));
}
