using LocalServices.Configuration;

public sealed class RemoteConfigurationTests
{
    [Fact]
    public async Task Values_of_the_file_hold_from_the_next_activation_on_and_a_broken_file_changes_nothing()
    {
        var path = Path.GetTempFileName();
        var service = new RemoteConfiguration(path);
        await service.SetDefaults(new Dictionary<string, string> { ["is_ad_enabled"] = "true" });
        File.Delete(path);
        Assert.False(await service.FetchAndActivate());
        Assert.Equal(("true", "0", null), (service.Find("is_ad_enabled"), service.Find("Birdhouse"), service.Find("drop_override")));

        File.WriteAllText(path, """{"is_ad_enabled": false, "drop_override": "drop_more", "ad_offer_watch_price": 0.5}""");
        await service.Fetch();
        Assert.Equal("true", service.Find("is_ad_enabled"));
        Assert.True(await service.FetchAndActivate());
        Assert.False(await service.FetchAndActivate());
        Assert.Equal(("False", "drop_more", "0.5"), (service.Find("is_ad_enabled"), service.Find("drop_override"), service.Find("ad_offer_watch_price")));

        File.WriteAllText(path, """{"is_ad_enabled": [1]}""");
        Assert.Contains("is_ad_enabled", (await Assert.ThrowsAnyAsync<Exception>(service.FetchAndActivate)).Message);
        Assert.Equal("False", service.Find("is_ad_enabled"));
        File.Delete(path);
    }
}
