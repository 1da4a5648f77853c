/*
 * Passes mailbox events on to the wrapped listener, on a chosen synchronisation context when one
 * is set. Each event method wraps the matching listener call in a delegate for FireCallback, which
 * runs it and returns a task that ends when the listener's own task ends. MailboxFatClient sets
 * Context at the start of each operation.
 */
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.Mailbox.Contracts.V1;

namespace Gaming.Mailbox.Client.Fat.V1;

/// <summary>Calls the listener on the synchronisation context of the caller.</summary>
sealed class ContextAwareEventListener(IMailboxEventListener eventListener) : IMailboxEventListener
{
    readonly IMailboxEventListener _eventListener = eventListener;

    public SynchronizationContext? Context { get; set; }

    public Task OnMailboxLoadedAsync(IReadOnlyCollection<MessageContext> messages) => FireCallback(() => _eventListener.OnMailboxLoadedAsync(messages));

    public Task OnMessageUpdatedAsync(MessageContext message) => FireCallback(() => _eventListener.OnMessageUpdatedAsync(message));

    public Task OnMessageDeletedAsync(MessageId messageId) => FireCallback(() => _eventListener.OnMessageDeletedAsync(messageId));

    public Task OnMessagesUpdatedAsync(IReadOnlyCollection<MessageContext> messages) => FireCallback(() => _eventListener.OnMessagesUpdatedAsync(messages));

    public Task OnMessagesDeletedAsync(IReadOnlyCollection<MessageId> messageIds) => FireCallback(() => _eventListener.OnMessagesDeletedAsync(messageIds));

    public Task OnAllMessagesReadAsync(IReadOnlyCollection<MessageContext> messages) => FireCallback(() => _eventListener.OnAllMessagesReadAsync(messages));

    public Task OnAllMessagesDeletedAsync() => FireCallback(() => _eventListener.OnAllMessagesDeletedAsync());

    public Task OnPrivateMessageSentAsync(UserId recipientId, SentMessage message) => FireCallback(() => _eventListener.OnPrivateMessageSentAsync(recipientId, message));

    public Task OnNetworkFailureAsync(string reason) => FireCallback(() => _eventListener.OnNetworkFailureAsync(reason));

    public Task OnAuthorizationFailureAsync(string reason) => FireCallback(() => _eventListener.OnAuthorizationFailureAsync(reason));

    public Task OnUnknownFailureAsync(string reason) => FireCallback(() => _eventListener.OnUnknownFailureAsync(reason));

    Task FireCallback(Func<Task> call)
    {
        // Without a context the callback runs on whichever thread raised the event.
        if (Context is not { } context) return call();
        // Send takes a void delegate, so the async lambda can't be awaited through it; this source
        // carries its completion or exception back to the awaiting client.
        var heard = new TaskCompletionSource();
        context.Send(async _ =>
        {
            // The catch matters because an exception that left an async void lambda couldn't be
            // caught by the client.
            try
            {
                await call();
                heard.SetResult();
            }
            catch (Exception ex) { heard.SetException(ex); }
        }, null);
        return heard.Task;
    }
}
