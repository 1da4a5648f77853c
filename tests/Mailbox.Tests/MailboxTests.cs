using System.Text.Json;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.Mailbox.Client.V1;
using Gaming.Mailbox.Contracts.V1;
using PagingParameters = Gaming.Mailbox.Contracts.V1.PagingParameters;

public sealed class MailboxTests
{
    static readonly UserId User = UserId.New();
    static readonly MessageId A = MessageId.New(), B = MessageId.New();

    public static TheoryData<string, string, Func<IMailbox, Task>> Calls => new()
    {
        { "GET ", "", mail => mail.GetMessagesAsync(User, GetMessagesOptions.All) },
        { $"GET ?take=10&skip=0&senderId={User}&senderId={UserId.Empty}&type=Unread&direction=Received", "", mail => mail.GetMessagesAsync(User, new([User, UserId.Empty], MessagesType.Unread, MessagesDirection.Received, new(0, 10))) },
        { $"PATCH /{A}/read", "", mail => mail.MarkAsReadAsync(User, A) },
        { "PATCH /read", $$"""{"MessageIds":["{{A}}","{{B}}"]}""", mail => mail.MarkManyAsReadAsync(User, [A, B]) },
        { "PATCH /read-all?sentBefore=100", "", mail => mail.MarkAllAsReadAsync(User, DateTimeOffset.UnixEpoch.AddSeconds(100)) },
        { $"DELETE ?messageId={A}&messageId={B}", "", mail => mail.DeleteManyAsync(User, [A, B]) },
        { "DELETE ", "", mail => mail.DeleteAllAsync(User, null) },
        { $"PUT /{A}/tags/a%2Fb%3F", "", mail => mail.AddTagAsync(User, A, "a/b?") },
        { "POST /send", $$$"""{"RecipientId":"{{{User}}}","Message":{"Id":"{{{A}}}","Type":"t","Version":"1","Payload":"hi"}}""", mail => mail.SendPrivateMessageAsync(User, User, new(A, "t", "1", "hi")) },
    };

    [Theory]
    [MemberData(nameof(Calls), DisableDiscoveryEnumeration = true)]
    public async Task Each_call_is_one_request(string request, string body, Func<IMailbox, Task> call)
    {
        using var server = new LoopbackServer(_ => LoopbackServer.Answer(200, "application/json", "null"));
        using var mail = new MailboxClient(server.Address, () => Task.FromResult<string?>("token"));
        await call(mail);

        Assert.Equal(request, $"{server.Requests[0].Method} {server.Requests[0].Target[$"/api/v1/users/{User}/mailbox".Length..]}");
        Assert.Equal(body, server.Requests[0].Text);
        Assert.Single(server.Requests);
    }

    [Fact]
    public async Task Deleting_nothing_does_not_delete_everything()
    {
        using var server = new LoopbackServer(_ => LoopbackServer.Answer(200, "application/json", "null"));
        using var mail = new MailboxClient(server.Address, () => Task.FromResult<string?>("token"));

        Assert.True((await mail.DeleteManyAsync(User, [])).IsSuccess);
        Assert.Empty(server.Requests);
    }

    [Fact]
    public async Task What_became_of_each_message_is_told_by_name_or_number()
    {
        using var server = new LoopbackServer(_ => LoopbackServer.Answer(200, "application/json", $$"""{"{{A}}":"SubjectNotFound","{{B}}":1}"""));
        using var mail = new MailboxClient(server.Address, () => Task.FromResult<string?>("token"));
        var answer = await mail.MarkManyAsReadAsync(User, [A, B]);
        Assert.Equal([RequestStatus.SubjectNotFound, RequestStatus.SubjectNotFound], answer.Value!.Values);
    }

    [Theory]
    [InlineData(-1, 0, "'Skip' must not be negative. 'Take' must be positive.")]
    [InlineData(5, null, "'Take' must be specified when 'Skip' is specified.")]
    [InlineData(null, 10, null)]
    [InlineData(null, null, null)]
    public void Wrong_pages_are_explained(int? skip, int? take, string? error) => Assert.Equal(error, PagingParameters.Create(skip, take).Error);

    [Fact]
    public void A_page_must_add_up() =>
        Assert.Equal("unreadMessages", Assert.Throws<ArgumentOutOfRangeException>(() => JsonSerializer.Deserialize<MailboxPage>("""{"TotalMessages":2,"UnreadMessages":3,"MessageDescriptors":[]}""")).ParamName);
}
