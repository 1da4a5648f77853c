/*
 * Offers a stateful mailbox client that applies service changes to a locally held page and tells a
 * listener the outcome. Mailbox operations go through the general RunAsync, which finds the user,
 * makes the service call and, on success, runs a step that updates _knownMessages where needed and
 * raises the matching event. Overloads for one or several message ids add the lookup in the loaded
 * page. Errors returned by the service or by that step end in DispatchErrorBaseAsync. Load a page
 * first: marking and tagging need one, while deleting and sending work without.
 */
using Gaming.FunctionalExtensions;
using Gaming.IdentityProvider.Client.V2;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.Mailbox.Client.V1;
using Gaming.Mailbox.Contracts.V1;
using Gaming.ServiceModel.ErrorFlow;
using Error = Gaming.ServiceModel.ErrorFlow.Error;
using ErrorType = Gaming.ServiceModel.ErrorFlow.ErrorType;
using PagingParameters = Gaming.Mailbox.Contracts.V1.PagingParameters;

namespace Gaming.Mailbox.Client.Fat.V1;

/// <summary>Keeps the last loaded page of the mailbox and reports changes to a listener. Failures of the service are reported there too, not thrown.</summary>
public sealed class MailboxFatClient : TokenExchangingClient, IDisposable
{
    const string MailboxInitializationTutorial = "Please make sure you called MailboxFatClientLoadMailboxAsync(...) before working with messages.";
    const string MailboxNotInitializedError = "No messages were loaded. " + MailboxInitializationTutorial;

    readonly ContextAwareEventListener _eventListener;
    readonly RefreshTokenMailbox _client;
    /// <summary>
    /// Null until the first successful load. An empty list means a loaded page without messages,
    /// which isn't an error.
    /// </summary>
    List<MessageContext>? _knownMessages;
    /// <summary>
    /// Latest SentAt over the pages loaded so far, passed to the service as sentBefore by the two
    /// operations on all messages. Null until a page with messages is loaded.
    /// </summary>
    DateTimeOffset? _lastObservedMessageSentAt;

    public MailboxFatClient(Uri mailboxServiceUri, string idToken, IMailboxEventListener eventListener, TimeSpan? timeout = null, int retryCount = 3, Uri? identityProviderUri = null)
        : this(mailboxServiceUri, () => Task.FromResult<string?>(idToken), eventListener, timeout, retryCount, identityProviderUri) { }

    public MailboxFatClient(Uri mailboxServiceUri, Func<Task<string?>> idTokenFactory, IMailboxEventListener eventListener, TimeSpan? timeout = null, int retryCount = 3, Uri? identityProviderUri = null)
        : base(identityProviderUri ?? mailboxServiceUri, idTokenFactory, timeout, retryCount)
    {
        _eventListener = new(eventListener);
        // Calls pass from RefreshTokenMailbox through RetryableMailbox and TraceableMailbox to
        // MailboxClient. Tracing sits inside the retry layer, so it wraps the single attempts
        // rather than the whole retried call.
        var traced = new TraceableMailbox(new MailboxClient(mailboxServiceUri, IdTokenFactory, timeout), GetOriginatorAsync);
        _client = new(new RetryableMailbox(traced, retryCount), ContextFactory);
    }

    public void Dispose() => _client.Dispose();

    public Task LoadMailboxAsync(MessagesType? type = null, PagingParameters? parameters = null, MessagesDirection? direction = null, IReadOnlyCollection<UserId>? interlocutors = null) =>
        RunAsync(user => _client.GetMessagesAsync(user, new(interlocutors, type, direction, parameters)), ShowPageAsync);

    public Task MarkMessageAsReadAsync(MessageId messageId) => RunAsync(messageId, user => _client.MarkAsReadAsync(user, messageId), MarkRead);

    public Task MarkMessagesAsReadAsync(IReadOnlyCollection<MessageId> messageIds) => RunAsync(messageIds, user => _client.MarkManyAsReadAsync(user, messageIds), MarkRead);

    public Task MarkAllMessagesAsReadAsync() => RunAsync(user => _client.MarkAllAsReadAsync(user, _lastObservedMessageSentAt), async _ =>
    {
        if (_knownMessages == null) return Error.Unknown(MailboxNotInitializedError);
        _knownMessages.ForEach(MarkRead);
        // Hands over a new list, so later removals from _knownMessages don't change what the
        // listener holds; the MessageContext objects in it are shared.
        await _eventListener.OnAllMessagesReadAsync([.. _knownMessages]).ConfigureAwait(false);
        return null;
    });

    public Task DeleteMessageAsync(MessageId messageId) => RunAsync(user => _client.DeleteAsync(user, messageId), _ =>
    {
        _knownMessages?.RemoveAll(known => known.Message.Id == messageId);
        return Tell(_eventListener.OnMessageDeletedAsync(messageId));
    });

    public Task DeleteMessagesAsync(IReadOnlyCollection<MessageId> messageIds)
    {
        // Copied before the operation starts, so a later change to the caller's collection has no
        // effect, and a null collection throws at the caller instead of reaching the listener.
        // Duplicates fall away: [a, a, b] becomes a and b.
        var distinct = messageIds.ToHashSet();
        return RunAsync(user => _client.DeleteManyAsync(user, distinct), _ =>
        {
            _knownMessages?.RemoveAll(known => distinct.Contains(known.Message.Id));
            return Tell(_eventListener.OnMessagesDeletedAsync(distinct));
        });
    }

    public Task DeleteAllMessagesAsync() => RunAsync(user => _client.DeleteAllAsync(user, _lastObservedMessageSentAt), _ =>
    {
        _knownMessages?.Clear();
        return Tell(_eventListener.OnAllMessagesDeletedAsync());
    });

    public Task AddTagToMessageAsync(MessageId messageId, string tag) =>
        RunAsync(messageId, user => _client.AddTagAsync(user, messageId, tag), known => known.MutableTags.Add(tag));

    public Task AddTagToMessagesAsync(IReadOnlyCollection<MessageId> messageIds, string tag) =>
        RunAsync(messageIds, user => _client.AddTagToManyAsync(user, messageIds, tag), known => known.MutableTags.Add(tag));

    public Task RemoveTagFromMessageAsync(MessageId messageId, string tag) =>
        RunAsync(messageId, user => _client.RemoveTagAsync(user, messageId, tag), known => known.MutableTags.Remove(tag));

    public Task RemoveTagFromMessagesAsync(IReadOnlyCollection<MessageId> messageIds, string tag) =>
        RunAsync(messageIds, user => _client.RemoveTagFromManyAsync(user, messageIds, tag), known => known.MutableTags.Remove(tag));

    /// <summary>
    /// The message gets its id once per operation, before _client is called, so retries below that
    /// point send the same id.
    /// </summary>
    public Task SendPrivateMessageAsync(UserId recipientId, string type, string version, string payload) => RunAsync(
        user => _client.SendPrivateMessageAsync(user, recipientId, new(MessageId.New(), type, version, payload)),
        sent => Tell(_eventListener.OnPrivateMessageSentAsync(recipientId, sent)));

    static void MarkRead(MessageContext message) => message.IsRead = true;

    /// <summary>
    /// Null stands for no error, so RunAsync has nothing to dispatch once the event has been
    /// delivered.
    /// </summary>
    static async Task<ErrorBase?> Tell(Task told)
    {
        await told.ConfigureAwait(false);
        return null;
    }

    Task<ErrorBase?> ShowPageAsync(MailboxPage page)
    {
        // Moves the time forward only: with 10:05 stored, a page holding 10:01 and 10:07 gives
        // 10:07, and a later page ending at 10:02 leaves that. An empty page changes nothing.
        foreach (var (message, _, _) in page.MessageDescriptors)
            if (_lastObservedMessageSentAt is not { } seen || message.SentAt >= seen) _lastObservedMessageSentAt = message.SentAt;
        _knownMessages = [.. page.MessageDescriptors.Select(found => new MessageContext(found.Message, found.IsRead, found.Tags))];
        return Tell(_eventListener.OnMailboxLoadedAsync(_knownMessages));
    }

    // Changes the local copy of a message after the service has changed its own.
    Task RunAsync(MessageId messageId, Func<UserId, Task<ServiceResult<Unit, MessageError>>> call, Action<MessageContext> change) => RunAsync(call, _ =>
    {
        if (_knownMessages == null) return Task.FromResult<ErrorBase?>(Error.Unknown(MailboxNotInitializedError));
        // The lookup covers the loaded page alone, so a message outside it is reported as not
        // found even though the service call succeeded.
        if (_knownMessages.Find(known => known.Message.Id == messageId) is not { } message) return Task.FromResult<ErrorBase?>(MessageError.MessageNotFound());
        change(message);
        return Tell(_eventListener.OnMessageUpdatedAsync(message));
    }, messageId);

    Task RunAsync<T>(IReadOnlyCollection<MessageId> messageIds, Func<UserId, Task<ServiceResult<T, Error>>> call, Action<MessageContext> change) => RunAsync(call, _ =>
    {
        if (_knownMessages == null) return Task.FromResult<ErrorBase?>(Error.Unknown(MailboxNotInitializedError));
        var distinct = messageIds.ToHashSet();
        var found = _knownMessages.FindAll(known => distinct.Contains(known.Message.Id));
        // All or nothing: for [a, a, b] with only a loaded, distinct has 2 ids and found has 1
        // message, so b is reported missing and a stays unchanged locally.
        if (found.Count != distinct.Count)
        {
            var missing = distinct.Except(found.Select(known => known.Message.Id));
            return Task.FromResult<ErrorBase?>(Error.Unknown($"Unknown messages: {string.Join(", ", missing)}. {MailboxInitializationTutorial}"));
        }
        found.ForEach(change);
        return Tell(_eventListener.OnMessagesUpdatedAsync(found));
    });

    async Task RunAsync<T, TError>(Func<UserId, Task<ServiceResult<T, TError>>> call, Func<T, Task<ErrorBase?>> onSucceeded, MessageId? subject = null) where TError : ErrorBase
    {
        // Must come before the first await: after ConfigureAwait(false) the code may go on
        // elsewhere, and Current would no longer be the caller's context.
        _eventListener.Context = SynchronizationContext.Current;
        // Exceptions from the service call, the local step or a callback inside this block become
        // failure events, so callers needn't catch them. One thrown by a callback in the catch
        // blocks does fault the returned task.
        try
        {
            var user = await GetUserIdAsync().ConfigureAwait(false);
            if (!user.IsSuccess)
            {
                await _eventListener.OnAuthorizationFailureAsync(user.Error).ConfigureAwait(false);
                return;
            }
            var result = await call(user.Value).ConfigureAwait(false);
            var error = result.IsSuccess ? await onSucceeded(result.Value!).ConfigureAwait(false) : result.Error;
            if (error != null) await DispatchErrorBaseAsync(error, subject).ConfigureAwait(false);
        }
        catch (HttpRequestException ex) { await _eventListener.OnNetworkFailureAsync(ex.ToString()).ConfigureAwait(false); }
        catch (Exception ex) { await _eventListener.OnUnknownFailureAsync(ex.ToString()).ConfigureAwait(false); }
    }

    Task DispatchErrorBaseAsync(ErrorBase error, MessageId? subject)
    {
        if (error.Type == ErrorType.Unauthorized) return _eventListener.OnAuthorizationFailureAsync(error.Reason);
        // subject is set for marking or tagging a single message, where the text can name that
        // message. Elsewhere it is null and the error's own reason is used.
        var isMissing = subject != null && error.Type == MessageErrorType.MessageNotFound;
        return _eventListener.OnUnknownFailureAsync(isMissing ? $"Unknown message: {subject}. {MailboxInitializationTutorial}" : error.Reason);
    }
}
