using Gaming.ClientUtilities;
using Gaming.Facade;
using LocalServices.Cloud;

namespace Game.Tests.Ui;

/// <summary>Nothing is taken without being asked for, and nothing is given twice.</summary>
public sealed class GiftWindowTests : IDisposable
{
    readonly string _before = App.Folder;
    HeadlessHost _game;

    public GiftWindowTests()
    {
        App.Folder = Directory.CreateTempSubdirectory().FullName;
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "cloud"));
        _game = Start(default);
    }

    static ResourcesModel Purse => PlayerProfile.Instance.ResourcesModel;
    static EnterRewardModel Ladder => PlayerProfile.Instance.EnterRewardModel;
    static ActorsLayer Field => FieldHost.Field.ActorsLayer;

    public void Dispose()
    {
        End();
        HttpTransport.Answers = null;
        Directory.Delete(App.Folder, recursive: true);
        App.Folder = _before;
    }

    [Fact]
    public void A_padlock_is_paid_for_once_and_what_the_chest_holds_comes_out()
    {
        var chest = Put(ActorStaticType.Chest_7);
        Purse[ResourceType.Crystal] = 24;
        chest.OnTapAction();
        Press("[win_chest_open]");
        Assert.True(UIManager.Instance.IsWindowShown<StoreWindow>());
        Assert.Equal((24, false), (Purse[ResourceType.Crystal], chest.IsInteractionLocked));

        // It was not forgotten meanwhile.
        UIManager.Instance.Hide<StoreWindow>();
        Purse[ResourceType.Crystal] = 60;
        _game.Run(2);
        var open = Find("[win_chest_open]")!;
        open.Press();
        open.Press();
        _game.Run(4);
        Assert.Equal((35, false, false), (Purse[ResourceType.Crystal], chest.IsAlive(), UIManager.Instance.IsWindowShown<OpenChestsWindow>()));
        Assert.Contains(Field.DynamicActors, actor => actor.Data is DynamicBubbleItemData { Actors.Count: > 0 });
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void Energy_is_filled_up_for_its_price_and_costs_nothing_while_it_is_free()
    {
        var energy = EnergyManager.Instance!;
        var (most, price) = (energy.MaxAutoRefilledEnergy, energy.EnergyRefillPrice);
        (energy.CurEnergy, Purse[ResourceType.Crystal]) = (most - 5, 5 * price - 1);
        Assert.False(energy.ChangeEnergy(-most, auto: false));
        Press("[win_energy_button]");
        Assert.Equal((most - 5, true), (energy.CurEnergy, UIManager.Instance.IsWindowShown<StoreWindow>()));

        UIManager.Instance.Hide<StoreWindow>();
        Purse[ResourceType.Crystal] = 100;
        _game.Run(2);
        Press("[win_energy_button]");
        Assert.Equal((most, 100 - 5 * price, false), (energy.CurEnergy, Purse[ResourceType.Crystal], UIManager.Instance.IsWindowShown<EnergyWindow>()));

        UIManager.Instance.Show<EnergyWindow>();
        _game.Run(1);
        PlayerProfile.Instance.BonusModel.AddBonus(UserBonusConfigStorage.Instance.GetBonus(9003)!);
        energy.CurEnergy = 1;
        _game.Run(2);
        Scene.First<EnergyWindow>()!.BuyEnergy();
        Assert.Equal(100 - 5 * price, Purse[ResourceType.Crystal]);
        Press("[win_energy_free_button]");
        Assert.False(UIManager.Instance.IsWindowShown<EnergyWindow>());
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void A_gift_a_day_outlives_a_sudden_end_is_paid_once_and_does_not_mind_a_wrong_clock()
    {
        PlayerProfile.Instance.LevelsModel.SetCompletedCount(6);
        Save();

        // Twice offered, since nobody took it.
        Restart(TimeSpan.FromDays(1));
        Assert.True(UIManager.Instance.IsWindowShown<EnterRewardWindow>());
        Restart(TimeSpan.FromDays(1));
        Claim(day: 1);
        Restart(TimeSpan.FromDays(1));
        Assert.False(UIManager.Instance.IsWindowShown<EnterRewardWindow>());

        // A clock that was ahead for a year.
        Restart(TimeSpan.FromDays(366));
        Claim(day: 2);
        Restart(TimeSpan.FromDays(2));
        Claim(day: 3);
        Restart(TimeSpan.FromDays(2));
        Assert.False(UIManager.Instance.IsWindowShown<EnterRewardWindow>());
        Assert.Equal(3, Ladder.LastRewardClaimed);
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void Who_was_away_for_days_gets_a_gift_once_even_when_the_game_ends_before_it_is_taken()
    {
        Field.SpawnNewDynamicActor(ActorDynamicType.chicken4, default, false, false);
        _game.Run(1);
        Ladder.SetClaimReward();
        Save();
        Restart(TimeSpan.FromDays(2));
        Assert.False(UIManager.Instance.IsWindowActive<RewardComebackWindow>(true));
        Restart(TimeSpan.FromDays(4));
        UIManager.Instance.Hide<EnterRewardWindow>();
        _game.Run(3);
        Assert.True(UIManager.Instance.IsWindowShown<RewardComebackWindow>());
        Save();

        Restart(TimeSpan.FromDays(4));
        UIManager.Instance.Hide<EnterRewardWindow>();
        _game.Run(7);
        Assert.Equal((0, false), (Count(ActorStaticType.Chest_gold_3), PlayerProfile.Instance.BonusModel.HaveActiveBonus(BonusType.infinite_energy)));
        _game.Tap(Scene.First<RewardComebackWindow>()!);
        _game.Run(4);
        Assert.True(_game.RunUntil(() => Scene.First<SaveListenerBase>()!.IsReadyToSave));
        Assert.Equal((1, true), (Count(ActorStaticType.Chest_gold_3), PlayerProfile.Instance.BonusModel.HaveActiveBonus(BonusType.infinite_energy)));

        Restart(TimeSpan.FromDays(4));
        Assert.False(UIManager.Instance.IsWindowActive<RewardComebackWindow>(true));
        Assert.Equal(1, Count(ActorStaticType.Chest_gold_3));
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void Days_and_energy_go_on_after_the_clock_was_ahead()
    {
        var (calendar, energy) = (PlayerProfile.Instance.StatisticsModel, EnergyManager.Instance!);
        _game.Now += TimeSpan.FromDays(40);
        _game.Run(2);
        _game.Now -= TimeSpan.FromDays(39);
        energy.CurEnergy = 1;
        _game.Run(2);
        var day = calendar.PlayDay;
        _game.Now += TimeSpan.FromDays(1);
        _game.Run(2);
        Assert.Equal((day + 1, true), (calendar.PlayDay, energy.IsFull));
    }

    static int Count(ActorStaticType type) => Field.StaticActors.Count(actor => actor.StaticData!.ObjectType == type);

    static ActorStatic Put(ActorStaticType type) => Field.SpawnNewStaticActor(type, FieldHost.Field.GroundLayer.GetNearestFreeAliveTile(default)!.position, SpawnCause.Undefined)!;

    static ButtonWidget? Find(string key) => UIManager.Instance.Object.All<ButtonWidget>(asleepToo: false)
        .Find(part => part.Object.All<Text>(asleepToo: false).Exists(text => text.Content == LocalizationManager.Instance.Translate(key)));

    static HeadlessHost Start(TimeSpan later)
    {
        RemoteSaveManager.Services = new GamingServicesV1();
        PlayerProfile.Instance = null!;
        var game = new HeadlessHost(() => new FieldHost());
        game.Now += later;
        Assert.True(game.RunUntil(() => FieldHost.IsPlayable, 60), string.Join("\n", game.Errors));
        game.Run(3);
        return game;
    }

    void Press(string key)
    {
        _game.Run(1.5f);
        _game.Tap(Find(key)!);
        _game.Run(2);
    }

    void Claim(int day)
    {
        Assert.Equal(day - 1, Ladder.LastRewardClaimed);
        Press("[win_login_gift_button]");
        Assert.True(_game.RunUntil(() => Scene.First<SaveListenerBase>()!.IsReadyToSave));
        _game.Run(3);
        Assert.Equal((day, false), (Ladder.LastRewardClaimed, UIManager.Instance.IsWindowShown<EnterRewardWindow>()));
    }

    void Save()
    {
        var saved = Scene.First<SaveListenerBase>()!.StartSaveProcess(true);
        Assert.True(_game.RunUntil(() => saved.IsCompleted, 10));
    }

    // The program is ended from outside: nothing more is saved.
    void Restart(TimeSpan later)
    {
        Assert.True(_game.RunUntil(() => Scene.First<SaveListenerBase>()!.IsReadyToSave));
        var files = Directory.GetFiles(App.Folder, "*", SearchOption.AllDirectories).Where(file => !file.EndsWith(".lock", StringComparison.Ordinal)).ToDictionary(file => file, File.ReadAllBytes);
        End();
        Directory.Delete(App.Folder, recursive: true);
        foreach (var (file, content) in files)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, content);
        }
        _game = Start(later);
    }

    void End()
    {
        _game.Dispose();
        PlayerProfile.Instance.ReleaseInstance();
        GameLevelManager.Reset();
    }
}
