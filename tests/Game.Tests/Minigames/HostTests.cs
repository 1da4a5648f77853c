using Config.Tests;
using Game.Tests.Data;
using MiniGames.Api;
using MiniGames.Api.Models;

namespace Game.Tests.Minigames;

public sealed class HostTests : PlayerTests
{
    readonly MinigameTovelApi _api = new();

    [Fact]
    public void Crystals_are_paid_or_the_shortage_is_told()
    {
        List<string> told = [];
        _api.OnFailSpendCurrency += () => told.Add("short");
        _api.OnCurrencyChanged += () => told.Add("changed");
        Player.ResourcesModel.AddResource(new(ResourceType.Crystal, 7));
        var before = (int)_api.GetCurrencyAmount(CurrencyType.Hard);
        Spend(before + 1);
        Spend(before);
        Spend(1);
        Assert.Equal(["no", "short", "changed", "yes", "no", "short"], told);
        Assert.Equal(0, Player.ResourcesModel[ResourceType.Crystal]);

        void Spend(int amount) => _api.SpendCurrency(MinigameIdentificators.Garden, CurrencyType.Hard, amount, () => told.Add("yes"), () => told.Add("no"));
    }

    [Fact]
    public void The_warning_comes_until_the_player_has_agreed()
    {
        var actions = 0;
        _api.ShowCrystalWarning(5, () => actions++);
        Assert.True(_api.NeedCrystalSpendWarning);
        _api.OnShowSpendCrystalWarning += (_, agree) => agree();
        _api.ShowCrystalWarning(5, () => actions++);
        Assert.Equal((1, false), (actions, _api.NeedCrystalSpendWarning));
    }

    [Theory]
    [InlineData("Stone_2", ActorStaticType.Stone_2)]
    [InlineData("Stone_2X2", ActorStaticType.Stone_2)]
    [InlineData("Nothing", ActorStaticType.chicken_egg1)]
    public void Prizes_go_into_the_trailer(string id, ActorStaticType type)
    {
        _api.CallbackBus.GetReward(MinigameIdentificators.CardKing, id, 2);
        Assert.Equal([type, type], Player.CampModel.UnclaimedTrailerRewards.GetUncollectedWithClaim().Select(item => ((StaticItemData)item).ObjectType));
    }

    [Fact]
    public void The_players_strength_opens_other_prizes()
    {
        Tables.Fill(MinigameGroupsConfigStorage.Instance,
            new MinigameGroupsConfig { Id = 1, Name = "Garden", MaxAnimalPower = 300, Drop_ID = [1] },
            new MinigameGroupsConfig { Id = 2, Name = "garden", MinAnimalPower = 300, MaxAnimalPower = 900, Drop_ID = [2, 3] });
        Assert.Equal([1], At(299));
        Assert.Equal([2, 3], At(300));
        Assert.Equal([2, 3], At(5000));

        static List<int> At(int points)
        {
            Player.CampModel.BirdPointModel.BirdPoints = points;
            return MinigameGroupsConfigStorage.Instance.GetDropIds(MinigameIdentificators.Garden);
        }
    }
}
