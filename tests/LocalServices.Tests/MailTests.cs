using Gaming.ClientUtilities;
using Gaming.IdentityProvider.Client.V1;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.Mailbox.Client.Fat.V1;
using Gaming.Mailbox.Contracts.V1;
using LocalServices.Cloud;

public sealed class MailTests : IDisposable
{
    static readonly Uri Address = new("http://services.invalid/");

    readonly DirectoryInfo _root = Directory.CreateTempSubdirectory();

    public MailTests() => HttpTransport.Answers = new CloudAnswers(_root.FullName);

    public void Dispose()
    {
        HttpTransport.Answers = null;
        _root.Delete(recursive: true);
    }

    [Fact]
    public async Task A_letter_is_sent_found_read_tagged_and_thrown_away()
    {
        var (ann, bo) = (await SignIn("Ann"), await SignIn("Bo"));
        await ann.Mail.SendPrivateMessageAsync(bo.User, "hello", "1", "Come and see my camp");
        await ann.Mail.SendPrivateMessageAsync(bo.User, "hello", "1", "It has an owl");
        await bo.Mail.MarkAllMessagesAsReadAsync();
        await bo.Mail.LoadMailboxAsync(MessagesType.All, new(0, 1));
        var letter = bo.Heard.Known.Single();
        await bo.Mail.MarkMessageAsReadAsync(letter.Message.Id);
        await bo.Mail.AddTagToMessagesAsync([letter.Message.Id], "friends");
        await bo.Mail.RemoveTagFromMessageAsync(MessageId.New(), "x");
        await bo.Mail.DeleteMessageAsync(letter.Message.Id);
        await bo.Mail.LoadMailboxAsync();
        await new Account(new("http://services.invalid/"), "e30.e30.guess").Mail.LoadMailboxAsync();

        Assert.Equal("It has an owl", letter.Message.Payload);
        Assert.Equal("True friends", $"{letter.IsRead} {Assert.Single(letter.Tags)}");
        Assert.Equal("Come and see my camp", Assert.Single(bo.Heard.Known).Message.Payload);
        Assert.Equal(["sent", "sent"], ann.Heard.Said);
        Assert.Equal(["No messages were loaded", "loaded", "updated", "updated many", "Unknown message", "deleted", "loaded"], bo.Heard.Said);
    }

    static async Task<Account> SignIn(string name)
    {
        using var identity = new IdentityProviderClient(Address);
        return new(Address, await identity.AuthenticateAsync(name, "Facebook"));
    }

    sealed class Account
    {
        public Account(Uri address, string token) => (User, Mail) = (new(Guid.TryParse(token.ExtractNameIdentity(), out var user) ? user : default), new(address, token, Heard));

        public UserId User { get; }

        public Listener Heard { get; } = new();

        public MailboxFatClient Mail { get; }
    }

    sealed class Listener : MailboxEventListener
    {
        public List<string> Said { get; } = [];

        public IReadOnlyCollection<MessageContext> Known { get; private set; } = [];

        protected override void OnMailboxLoaded(IReadOnlyCollection<MessageContext> messages) { Known = [.. messages]; Said.Add("loaded"); }

        protected override void OnMessageUpdated(MessageContext message) => Said.Add("updated");

        protected override void OnMessageDeleted(MessageId messageId) => Said.Add("deleted");

        protected override void OnMessagesUpdated(IReadOnlyCollection<MessageContext> messages) => Said.Add("updated many");

        protected override void OnMessagesDeleted(IReadOnlyCollection<MessageId> messageIds) => Said.Add("deleted many");

        protected override void OnAllMessagesRead(IReadOnlyCollection<MessageContext> messages) => Said.Add("all read");

        protected override void OnAllMessagesDeleted() => Said.Add("all deleted");

        protected override void OnPrivateMessageSent(UserId recipientId, SentMessage message) => Said.Add("sent");

        protected override void OnNetworkFailure(string reason) => Said.Add(reason.Split('.')[0]);

        protected override void OnAuthorizationFailure(string reason) => Said.Add(reason.Split('.')[0]);

        protected override void OnUnknownFailure(string reason) => Said.Add(reason.Split('.', ':')[0]);
    }
}
