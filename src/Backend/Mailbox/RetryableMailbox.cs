using Gaming.ClientUtilities;
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.Mailbox.Contracts.V1;
using Gaming.ServiceModel.ErrorFlow;
using Error = Gaming.ServiceModel.ErrorFlow.Error;

namespace Gaming.Mailbox.Client.V1;

/// <summary>Repeats calls that failed for a reason that may be temporary.</summary>
public sealed class RetryableMailbox(IMailbox mailbox, int retryCount) : RetryableClientBase<IMailbox>(mailbox, retryCount), IMailbox
{
    public Task<ServiceResult<MailboxPage, Error>> GetMessagesAsync(UserId userId, GetMessagesOptions? options) =>
        RetryAsync(() => Contract.GetMessagesAsync(userId, options));

    public Task<ServiceResult<Unit, MessageError>> MarkAsReadAsync(UserId userId, MessageId messageId) =>
        RetryAsync(() => Contract.MarkAsReadAsync(userId, messageId));

    public Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> MarkManyAsReadAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds) =>
        RetryAsync(() => Contract.MarkManyAsReadAsync(userId, messageIds));

    public Task<ServiceResult<Unit, Error>> MarkAllAsReadAsync(UserId userId, DateTimeOffset? sentBefore) =>
        RetryAsync(() => Contract.MarkAllAsReadAsync(userId, sentBefore));

    public Task<ServiceResult<Unit, Error>> DeleteAsync(UserId userId, MessageId messageId) =>
        RetryAsync(() => Contract.DeleteAsync(userId, messageId));

    public Task<ServiceResult<Unit, Error>> DeleteManyAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds) =>
        RetryAsync(() => Contract.DeleteManyAsync(userId, messageIds));

    public Task<ServiceResult<Unit, Error>> DeleteAllAsync(UserId userId, DateTimeOffset? sentBefore) =>
        RetryAsync(() => Contract.DeleteAllAsync(userId, sentBefore));

    public Task<ServiceResult<Unit, MessageError>> AddTagAsync(UserId userId, MessageId messageId, string tag) =>
        RetryAsync(() => Contract.AddTagAsync(userId, messageId, tag));

    public Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> AddTagToManyAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds, string tag) =>
        RetryAsync(() => Contract.AddTagToManyAsync(userId, messageIds, tag));

    public Task<ServiceResult<Unit, MessageError>> RemoveTagAsync(UserId userId, MessageId messageId, string tag) =>
        RetryAsync(() => Contract.RemoveTagAsync(userId, messageId, tag));

    public Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> RemoveTagFromManyAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds, string tag) =>
        RetryAsync(() => Contract.RemoveTagFromManyAsync(userId, messageIds, tag));

    public Task<ServiceResult<SentMessage, SendPrivateMessageError>> SendPrivateMessageAsync(UserId userId, UserId recipientId, Message message) =>
        RetryAsync(() => Contract.SendPrivateMessageAsync(userId, recipientId, message));
}
