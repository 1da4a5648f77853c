using Gaming.UserDataStorage.Contracts;
using Gaming.UserDataStorage.Contracts.V1;
using MessagePack;

public sealed class StorageTests
{
    static readonly MessagePackSerializerOptions Options = MessagePackSerializerOptions.Standard.WithResolver(UserDataStorageContractsResolver.Instance);

    [Theory]
    [InlineData("9205C4020102", 5L, "0102")]
    [InlineData("92CD012CC0", 300L, null)]
    [InlineData("9307C40109C3", 7L, "09")]
    [InlineData("9107", 7L, null)]
    [InlineData("C0", null, null)]
    public void Answers_are_read_and_written_in_their_binary_form(string hex, long? revision, string? payload)
    {
        var bytes = Convert.FromHexString(hex);
        var read = MessagePackSerializer.Deserialize<LoadResult?>(bytes, Options);

        Assert.Equal((revision, payload), (read?.Revision, read?.Payload is { } data ? Convert.ToHexString(data) : null));
        if (bytes[0] is 0x92 or 0xC0) Assert.Equal(hex, Convert.ToHexString(MessagePackSerializer.Serialize(read, Options)));
    }

    [Fact]
    public async Task The_history_is_asked_by_user_and_time()
    {
        var user = Guid.NewGuid();
        using var server = new LoopbackServer(request => LoopbackServer.Answer(200, "application/json",
            request.Target.EndsWith("history") ? """[{"date":"2023-05-01T00:00:00Z","size":3,"isPinned":true}]""" : "\"AQID\""));
        using var client = new Gaming.UserDataStorage.Client.V2.UserDataStorageClient(server.Address);
        var listed = Assert.Single((await client.ListHistoryRecordsAsync(user))!);
        var loaded = await client.LoadHistoryRecordAsync(user, new(2023, 5, 1, 0, 0, 0, TimeSpan.Zero));

        Assert.Equal((3, true), (listed.Size, listed.IsPinned));
        Assert.Equal([1, 2, 3], loaded!);
        Assert.Equal($"/api/v2/UserData/{user}/history/2023-05-01T00:00:00.0000000+00:00", server.Requests[1].Target);
    }

    [Fact]
    public async Task A_map_of_earlier_saves_keeps_their_times()
    {
        using var server = new LoopbackServer(_ => LoopbackServer.Answer(200, "application/msgpack", [0x81, 0x92, 0xD6, 0xFF, 0, 0, 0, 60, 60, 0xC4, 1, 7]));
        using var client = new Gaming.UserDataStorage.Client.V1.UserDataStorageClient(server.Address);
        var record = Assert.Single(await client.LoadHistoryAsync("x.e30.z"));

        Assert.Equal(new DateTimeOffset(1970, 1, 1, 0, 1, 0, TimeSpan.FromHours(1)), record.Key);
        Assert.Equal([7], record.Value);
    }
}
