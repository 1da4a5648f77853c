/*
 * Pairs a message with a read mark and tags that MailboxFatClient changes in place, so a listener
 * that keeps the object sees later changes.
 */
using Gaming.Mailbox.Contracts.V1;

namespace Gaming.Mailbox.Client.Fat.V1;

/// <summary>A loaded message with its state.</summary>
public sealed class MessageContext
{
    internal MessageContext(SentMessage message, bool isRead, IEnumerable<string> tags) => (Message, IsRead, MutableTags) = (message, isRead, [.. tags]);

    public SentMessage Message { get; }

    public bool IsRead { get; internal set; }

    /// <summary>
    /// Builds a new copy on each read, so earlier copies don't change.
    /// </summary>
    public IReadOnlyCollection<string> Tags => [.. MutableTags];

    internal HashSet<string> MutableTags { get; }
}
