/*
 * Defines the mailbox service for one user at a time: reading pages, marking, tagging, deleting
 * and sending. MailboxClient implements it over HTTP, and MailboxFatClient reaches it through a
 * chain of wrappers. Service errors come back in the ServiceResult; operations that mark or tag a
 * single message use MessageError, which can say that the message wasn't found.
 */
using Gaming.Contracts.Annotations;
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.ServiceModel.ErrorFlow;
using Error = Gaming.ServiceModel.ErrorFlow.Error;

namespace Gaming.Mailbox.Contracts.V1;

/// <summary>Messages between users. Read marks and tags belong to the recipient.</summary>
[Contract]
public interface IMailbox
{
    Task<ServiceResult<MailboxPage, Error>> GetMessagesAsync([Scope] UserId userId, GetMessagesOptions? options);

    Task<ServiceResult<Unit, MessageError>> MarkAsReadAsync([Scope] UserId userId, MessageId messageId);

    /// <summary>
    /// The dictionary gives a status per message id, apart from the success of the request as a
    /// whole.
    /// </summary>
    Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> MarkManyAsReadAsync([Scope] UserId userId, IReadOnlyCollection<MessageId> messageIds);

    Task<ServiceResult<Unit, Error>> MarkAllAsReadAsync([Scope] UserId userId, DateTimeOffset? sentBefore);

    Task<ServiceResult<Unit, Error>> DeleteAsync([Scope] UserId userId, MessageId messageId);

    Task<ServiceResult<Unit, Error>> DeleteManyAsync([Scope] UserId userId, IReadOnlyCollection<MessageId> messageIds);

    Task<ServiceResult<Unit, Error>> DeleteAllAsync([Scope] UserId userId, DateTimeOffset? sentBefore);

    Task<ServiceResult<Unit, MessageError>> AddTagAsync([Scope] UserId userId, MessageId messageId, string tag);

    Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> AddTagToManyAsync([Scope] UserId userId, IReadOnlyCollection<MessageId> messageIds, string tag);

    Task<ServiceResult<Unit, MessageError>> RemoveTagAsync([Scope] UserId userId, MessageId messageId, string tag);

    Task<ServiceResult<IReadOnlyDictionary<MessageId, RequestStatus>, Error>> RemoveTagFromManyAsync([Scope] UserId userId, IReadOnlyCollection<MessageId> messageIds, string tag);

    /// <summary>
    /// userId is the sender, and the caller supplies the message with its id already set.
    /// </summary>
    Task<ServiceResult<SentMessage, SendPrivateMessageError>> SendPrivateMessageAsync([Scope] UserId userId, UserId recipientId, Message message);
}
