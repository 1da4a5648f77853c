/*
 * Translates mailbox operations into HTTP requests, using the verb methods inherited from
 * ClientBase. Of builds the path of the user's mailbox, Segment makes a tag fit for a path, and
 * the Query overloads turn options, a time limit or message ids into the query string. The class
 * holds no mailbox state and adds no retry of its own.
 */
using Gaming.ClientUtilities;
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.Mailbox.Contracts.V1;
using Gaming.ServiceModel.ErrorFlow;
using ClientBase = Gaming.ClientUtilities.ClientBase;
using Error = Gaming.ServiceModel.ErrorFlow.Error;

namespace Gaming.Mailbox.Client.V1;

/// <summary>
/// Body of the bulk mark and tag requests; it wraps the ids in a named property instead of sending
/// a bare array.
/// </summary>
sealed record MessageIdBatch(IReadOnlyCollection<MessageId> MessageIds);

sealed record SendPrivateMessageRequest(UserId RecipientId, Message Message);

/// <summary>Sends one request per call.</summary>
public sealed class MailboxClient(Uri mailboxServiceUri, Func<Task<string?>> idTokenFactory, TimeSpan? timeout = null) : ClientBase(mailboxServiceUri, idTokenFactory, timeout), IMailbox
{
    public Task<ServiceResult<MailboxPage, Error>> GetMessagesAsync(UserId userId, GetMessagesOptions? options) =>
        GetAsync<MailboxPage>($"{Of(userId)}{Query(options)}");

    /// <summary>
    /// The three type arguments make failures come back as MessageError instead of the general
    /// Error.
    /// </summary>
    public Task<ServiceResult<Unit, MessageError>> MarkAsReadAsync(UserId userId, MessageId messageId) =>
        PatchAsync<Unit, MessageErrorType, MessageError>($"{Of(userId)}/{messageId}/read", null);

    public Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> MarkManyAsReadAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds) =>
        PatchAsync<IReadOnlyDictionary<MessageId, RequestStatus>>($"{Of(userId)}/read", new MessageIdBatch(messageIds));

    public Task<ServiceResult<Unit, Error>> MarkAllAsReadAsync(UserId userId, DateTimeOffset? sentBefore) =>
        PatchAsync<Unit>($"{Of(userId)}/read-all{Query(sentBefore)}", null);

    public Task<ServiceResult<Unit, Error>> DeleteAsync(UserId userId, MessageId messageId) =>
        DeleteAsync<Unit>($"{Of(userId)}/{messageId}");

    // An empty list would address all messages.
    public Task<ServiceResult<Unit, Error>> DeleteManyAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds) =>
        messageIds.Count == 0 ? Task.FromResult<ServiceResult<Unit, Error>>(Unit.Instance) : DeleteAsync<Unit>($"{Of(userId)}{Query(messageIds)}");

    /// <summary>
    /// Differs from DeleteManyAsync in the query alone: verb and path are the same, so the limit in
    /// sentBefore is what narrows this request.
    /// </summary>
    public Task<ServiceResult<Unit, Error>> DeleteAllAsync(UserId userId, DateTimeOffset? sentBefore) =>
        DeleteAsync<Unit>($"{Of(userId)}{Query(sentBefore)}");

    public Task<ServiceResult<Unit, MessageError>> AddTagAsync(UserId userId, MessageId messageId, string tag) =>
        PutAsync<Unit, MessageErrorType, MessageError>($"{Of(userId)}/{messageId}/tags/{Segment(tag)}", null);

    public Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> AddTagToManyAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds, string tag) =>
        PutAsync<IReadOnlyDictionary<MessageId, RequestStatus>>($"{Of(userId)}/tags/{Segment(tag)}", new MessageIdBatch(messageIds));

    public Task<ServiceResult<Unit, MessageError>> RemoveTagAsync(UserId userId, MessageId messageId, string tag) =>
        DeleteAsync<Unit, MessageErrorType, MessageError>($"{Of(userId)}/{messageId}/tags/{Segment(tag)}");

    /// <summary>
    /// A removal sends the ids in the query string, where adding the tag sends them in the body.
    /// </summary>
    public Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> RemoveTagFromManyAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds, string tag) =>
        DeleteAsync<IReadOnlyDictionary<MessageId, RequestStatus>>($"{Of(userId)}/tags/{Segment(tag)}{Query(messageIds)}");

    public Task<ServiceResult<SentMessage, SendPrivateMessageError>> SendPrivateMessageAsync(UserId userId, UserId recipientId, Message message) =>
        PostAsync<SentMessage, SendPrivateMessageErrorType, SendPrivateMessageError>($"{Of(userId)}/send", new SendPrivateMessageRequest(recipientId, message));

    static string Of(UserId userId) => $"/api/v1/users/{userId}/mailbox";

    /// <summary>
    /// The tag becomes one path segment, so "a/b" is escaped to "a%2Fb". Escaping leaves dots
    /// alone, and URI handling would resolve them: "/tags/.." under a message would turn into the
    /// path of the message itself, where a DELETE removes the message. An empty tag would leave the
    /// path ending at "/tags/". These three therefore throw before a request is made.
    /// </summary>
    static string Segment(string tag) => tag is "" or "." or ".." ? throw new ArgumentException($"'{tag}' cannot be a tag.", nameof(tag)) : Uri.EscapeDataString(tag);

    static QueryStringBuilder Query(GetMessagesOptions? options) => QueryStringBuilder.Create()
        .Add("take", options?.PagingParameters?.Take)
        .Add("skip", options?.PagingParameters?.Skip)
        .AddRange("senderId", options?.Senders)
        .Add("type", options?.Type)
        .Add("direction", options?.Direction);

    /// <summary>
    /// Sends whole seconds and drops the fraction: a time 90.9 seconds after the Unix epoch gives
    /// 90. Null stays null.
    /// </summary>
    static QueryStringBuilder Query(DateTimeOffset? sentBefore) => QueryStringBuilder.Create().Add("sentBefore", sentBefore?.ToUnixTimeSeconds());

    static QueryStringBuilder Query(IEnumerable<MessageId> messageIds) => QueryStringBuilder.Create().AddRange("messageId", messageIds);
}
