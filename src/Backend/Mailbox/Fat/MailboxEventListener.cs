/*
 * Lets a listener be written with plain synchronous methods. Each interface method calls its
 * abstract counterpart and returns a completed task once that has run, so the client's await ends
 * without waiting for anything more. The interface methods aren't virtual: subclasses put their
 * work in the abstract methods and must implement all of them, even for events they ignore.
 */
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.Mailbox.Contracts.V1;

namespace Gaming.Mailbox.Client.Fat.V1;

/// <summary>Base for listeners whose methods are not asynchronous.</summary>
public abstract class MailboxEventListener : IMailboxEventListener
{
    /// <summary>
    /// An exception from OnMailboxLoaded leaves this method directly instead of in the returned
    /// task, as the method isn't async. MailboxFatClient catches both forms and reports them as
    /// failures.
    /// </summary>
    public Task OnMailboxLoadedAsync(IReadOnlyCollection<MessageContext> messages)
    {
        OnMailboxLoaded(messages);
        return Task.CompletedTask;
    }

    public Task OnMessageUpdatedAsync(MessageContext message)
    {
        OnMessageUpdated(message);
        return Task.CompletedTask;
    }

    public Task OnMessageDeletedAsync(MessageId messageId)
    {
        OnMessageDeleted(messageId);
        return Task.CompletedTask;
    }

    public Task OnMessagesUpdatedAsync(IReadOnlyCollection<MessageContext> messages)
    {
        OnMessagesUpdated(messages);
        return Task.CompletedTask;
    }

    public Task OnMessagesDeletedAsync(IReadOnlyCollection<MessageId> messageIds)
    {
        OnMessagesDeleted(messageIds);
        return Task.CompletedTask;
    }

    public Task OnAllMessagesReadAsync(IReadOnlyCollection<MessageContext> messages)
    {
        OnAllMessagesRead(messages);
        return Task.CompletedTask;
    }

    public Task OnAllMessagesDeletedAsync()
    {
        OnAllMessagesDeleted();
        return Task.CompletedTask;
    }

    public Task OnPrivateMessageSentAsync(UserId recipientId, SentMessage message)
    {
        OnPrivateMessageSent(recipientId, message);
        return Task.CompletedTask;
    }

    public Task OnNetworkFailureAsync(string reason)
    {
        OnNetworkFailure(reason);
        return Task.CompletedTask;
    }

    public Task OnAuthorizationFailureAsync(string reason)
    {
        OnAuthorizationFailure(reason);
        return Task.CompletedTask;
    }

    public Task OnUnknownFailureAsync(string reason)
    {
        OnUnknownFailure(reason);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Work started here and not finished on return isn't awaited by the client, and long work
    /// blocks the thread that delivers the event.
    /// </summary>
    protected abstract void OnMailboxLoaded(IReadOnlyCollection<MessageContext> messages);

    protected abstract void OnMessageUpdated(MessageContext message);

    protected abstract void OnMessageDeleted(MessageId messageId);

    protected abstract void OnMessagesUpdated(IReadOnlyCollection<MessageContext> messages);

    protected abstract void OnMessagesDeleted(IReadOnlyCollection<MessageId> messageIds);

    protected abstract void OnAllMessagesRead(IReadOnlyCollection<MessageContext> messages);

    protected abstract void OnAllMessagesDeleted();

    protected abstract void OnPrivateMessageSent(UserId recipientId, SentMessage message);

    protected abstract void OnNetworkFailure(string reason);

    protected abstract void OnAuthorizationFailure(string reason);

    /// <summary>
    /// An exception thrown from here while the client is reporting another exception leaves through
    /// the task of the client's operation.
    /// </summary>
    protected abstract void OnUnknownFailure(string reason);
}
