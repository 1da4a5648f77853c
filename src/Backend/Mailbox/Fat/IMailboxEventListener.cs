/*
 * Defines the callbacks through which MailboxFatClient reports its outcomes; it awaits each
 * returned task, so a slow listener delays the end of the operation.
 */
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.Mailbox.Contracts.V1;

namespace Gaming.Mailbox.Client.Fat.V1;

/// <summary>Receives all changes and errors of the mailbox.</summary>
public interface IMailboxEventListener
{
    Task OnMailboxLoadedAsync(IReadOnlyCollection<MessageContext> messages);

    Task OnMessageUpdatedAsync(MessageContext message);

    Task OnMessageDeletedAsync(MessageId messageId);

    Task OnMessagesUpdatedAsync(IReadOnlyCollection<MessageContext> messages);

    Task OnMessagesDeletedAsync(IReadOnlyCollection<MessageId> messageIds);

    Task OnAllMessagesReadAsync(IReadOnlyCollection<MessageContext> messages);

    Task OnAllMessagesDeletedAsync();

    Task OnPrivateMessageSentAsync(UserId recipientId, SentMessage message);

    /// <summary>
    /// Raised for an HttpRequestException, with the whole exception text as the reason.
    /// </summary>
    Task OnNetworkFailureAsync(string reason);

    Task OnAuthorizationFailureAsync(string reason);

    /// <summary>
    /// Also receives other exceptions, including those a listener throws while handling a change.
    /// </summary>
    Task OnUnknownFailureAsync(string reason);
}
