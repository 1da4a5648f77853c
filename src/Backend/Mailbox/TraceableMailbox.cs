using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Client.V2;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.Mailbox.Contracts.V1;
using Gaming.ServiceModel.ErrorFlow;
using Error = Gaming.ServiceModel.ErrorFlow.Error;

namespace Gaming.Mailbox.Client.V1;

/// <summary>Traces each call, but never the content of a message.</summary>
public sealed class TraceableMailbox(IMailbox mailbox, Func<Task<UserId>> originatorProvider) : TraceableClientBase<IMailbox>(mailbox, originatorProvider), IMailbox
{
    public Task<ServiceResult<MailboxPage, Error>> GetMessagesAsync(UserId userId, GetMessagesOptions? options) =>
        TraceAsync(userId, new { }, () => Contract.GetMessagesAsync(userId, options), page => new { page.TotalMessages, page.UnreadMessages }, nameof(GetMessagesAsync));

    public Task<ServiceResult<Unit, MessageError>> MarkAsReadAsync(UserId userId, MessageId messageId) =>
        TraceAsync(userId, new { messageId }, () => Contract.MarkAsReadAsync(userId, messageId), null, nameof(MarkAsReadAsync));

    public Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> MarkManyAsReadAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds) =>
        TraceAsync(userId, new { messageIds }, () => Contract.MarkManyAsReadAsync(userId, messageIds), null, nameof(MarkManyAsReadAsync));

    public Task<ServiceResult<Unit, Error>> MarkAllAsReadAsync(UserId userId, DateTimeOffset? sentBefore) =>
        TraceAsync(userId, new { sentBefore }, () => Contract.MarkAllAsReadAsync(userId, sentBefore), null, nameof(MarkAllAsReadAsync));

    public Task<ServiceResult<Unit, Error>> DeleteAsync(UserId userId, MessageId messageId) =>
        TraceAsync(userId, new { messageId }, () => Contract.DeleteAsync(userId, messageId), null, nameof(DeleteAsync));

    public Task<ServiceResult<Unit, Error>> DeleteManyAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds) =>
        TraceAsync(userId, new { messageIds }, () => Contract.DeleteManyAsync(userId, messageIds), null, nameof(DeleteManyAsync));

    public Task<ServiceResult<Unit, Error>> DeleteAllAsync(UserId userId, DateTimeOffset? sentBefore) =>
        TraceAsync(userId, new { sentBefore }, () => Contract.DeleteAllAsync(userId, sentBefore), null, nameof(DeleteAllAsync));

    public Task<ServiceResult<Unit, MessageError>> AddTagAsync(UserId userId, MessageId messageId, string tag) =>
        TraceAsync(userId, new { messageId, tag }, () => Contract.AddTagAsync(userId, messageId, tag), null, nameof(AddTagAsync));

    public Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> AddTagToManyAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds, string tag) =>
        TraceAsync(userId, new { messageIds, tag }, () => Contract.AddTagToManyAsync(userId, messageIds, tag), null, nameof(AddTagToManyAsync));

    public Task<ServiceResult<Unit, MessageError>> RemoveTagAsync(UserId userId, MessageId messageId, string tag) =>
        TraceAsync(userId, new { messageId, tag }, () => Contract.RemoveTagAsync(userId, messageId, tag), null, nameof(RemoveTagAsync));

    public Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> RemoveTagFromManyAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds, string tag) =>
        TraceAsync(userId, new { messageIds, tag }, () => Contract.RemoveTagFromManyAsync(userId, messageIds, tag), null, nameof(RemoveTagFromManyAsync));

    public Task<ServiceResult<SentMessage, SendPrivateMessageError>> SendPrivateMessageAsync(UserId userId, UserId recipientId, Message message) =>
        TraceAsync(userId, new { recipientId, message = new { message.Id, message.Type, message.Version } }, () => Contract.SendPrivateMessageAsync(userId, recipientId, message), null, nameof(SendPrivateMessageAsync));
}
