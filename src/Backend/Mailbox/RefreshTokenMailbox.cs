using Gaming.ClientUtilities;
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.Mailbox.Contracts.V1;
using Gaming.ServiceModel.ErrorFlow;
using Gaming.TokenExchange.Abstractions;
using Error = Gaming.ServiceModel.ErrorFlow.Error;

namespace Gaming.Mailbox.Client.V1;

/// <summary>Refreshes the token once when the service refuses it.</summary>
public sealed class RefreshTokenMailbox(IMailbox mailbox, Func<IdTokenContext> contextFactory) : RefreshTokenClientBase<IMailbox>(mailbox, contextFactory), IMailbox
{
    public Task<ServiceResult<MailboxPage, Error>> GetMessagesAsync(UserId userId, GetMessagesOptions? options) =>
        ExecuteAsync(() => Contract.GetMessagesAsync(userId, options), refreshToken: false);

    public Task<ServiceResult<Unit, MessageError>> MarkAsReadAsync(UserId userId, MessageId messageId) =>
        ExecuteAsync(() => Contract.MarkAsReadAsync(userId, messageId), refreshToken: false);

    public Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> MarkManyAsReadAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds) =>
        ExecuteAsync(() => Contract.MarkManyAsReadAsync(userId, messageIds), refreshToken: false);

    public Task<ServiceResult<Unit, Error>> MarkAllAsReadAsync(UserId userId, DateTimeOffset? sentBefore) =>
        ExecuteAsync(() => Contract.MarkAllAsReadAsync(userId, sentBefore), refreshToken: false);

    public Task<ServiceResult<Unit, Error>> DeleteAsync(UserId userId, MessageId messageId) =>
        ExecuteAsync(() => Contract.DeleteAsync(userId, messageId), refreshToken: false);

    public Task<ServiceResult<Unit, Error>> DeleteManyAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds) =>
        ExecuteAsync(() => Contract.DeleteManyAsync(userId, messageIds), refreshToken: false);

    public Task<ServiceResult<Unit, Error>> DeleteAllAsync(UserId userId, DateTimeOffset? sentBefore) =>
        ExecuteAsync(() => Contract.DeleteAllAsync(userId, sentBefore), refreshToken: false);

    public Task<ServiceResult<Unit, MessageError>> AddTagAsync(UserId userId, MessageId messageId, string tag) =>
        ExecuteAsync(() => Contract.AddTagAsync(userId, messageId, tag), refreshToken: false);

    public Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> AddTagToManyAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds, string tag) =>
        ExecuteAsync(() => Contract.AddTagToManyAsync(userId, messageIds, tag), refreshToken: false);

    public Task<ServiceResult<Unit, MessageError>> RemoveTagAsync(UserId userId, MessageId messageId, string tag) =>
        ExecuteAsync(() => Contract.RemoveTagAsync(userId, messageId, tag), refreshToken: false);

    public Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> RemoveTagFromManyAsync(UserId userId, IReadOnlyCollection<MessageId> messageIds, string tag) =>
        ExecuteAsync(() => Contract.RemoveTagFromManyAsync(userId, messageIds, tag), refreshToken: false);

    public Task<ServiceResult<SentMessage, SendPrivateMessageError>> SendPrivateMessageAsync(UserId userId, UserId recipientId, Message message) =>
        ExecuteAsync(() => Contract.SendPrivateMessageAsync(userId, recipientId, message), refreshToken: false);
}
