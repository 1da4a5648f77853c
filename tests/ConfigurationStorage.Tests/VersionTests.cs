/*
 * Drives ConfigurationStorageClient against a LoopbackServer that answers HTTP requests from a
 * function the test supplies and records them in Requests. The first test checks both directions:
 * how the two answers are read, and how the sent requests look. The second checks which exceptions
 * a silent and a refusing service lead to.
 */
using Gaming.ConfigurationStorage.Client.V1;
using Gaming.ConfigurationStorage.Contracts.V1;

public sealed class VersionTests
{
    [Fact]
    public async Task Versions_are_read_as_the_service_writes_them_and_secrets_are_escaped()
    {
        // Targets ending in "range" get the range, while other requests, the PUT included, get the
        // list. "min" and "Max" differ in case on purpose, since names must match without regard
        // to it.
        using var server = new LoopbackServer(request => LoopbackServer.Answer(200, "application/json",
            request.Target.EndsWith("range") ? """{"min":"1.2.3","Max":"2.0"}""" : """[{"version":"1.0","isDeprecated":true}]"""));
        var client = new ConfigurationStorageClient(server.Address);
        var range = await client.GetValidClientVersionsAsync();
        var version = Assert.Single(await client.GetRegisteredVersionsAsync("a&b"));
        await client.RestoreClientVersionAsync("t", new(1, 2));

        Assert.Equal("ClientVersionRange { Min = 1.2.3, Max = 2.0 }", range.ToString());
        Assert.Equal(new(new(1, 0), true), version);
        Assert.Equal("/api/v1/configuration/versions?includeDeprecated=False&adminAccessToken=a%26b", server.Requests[1].Target);
        Assert.Equal(("PUT", "/api/v1/configuration/versions/1.2?adminAccessToken=t", "{ \"restore\": true }"), (server.Requests[2].Method, server.Requests[2].Target, server.Requests[2].Text));
        // A part that was not given is -1 in Version, so 10.0.1 ends in "-00001".
        Assert.Equal("00010.00000.00001.-00001", new Version(10, 0, 1).Normalize());
    }

    [Fact]
    public async Task A_slow_service_holds_nobody_up()
    {
        using var silent = new LoopbackServer(_ => null);
        using var missing = new LoopbackServer(_ => LoopbackServer.Answer(404, "text/plain", ""));

        await Assert.ThrowsAsync<TimeoutException>(() => new ConfigurationStorageClient(silent.Address).GetValidClientVersionsAsync(TimeSpan.FromSeconds(.2)));
        await Assert.ThrowsAsync<HttpRequestException>(() => new ConfigurationStorageClient(missing.Address).GetValidClientVersionsAsync());
    }
}
