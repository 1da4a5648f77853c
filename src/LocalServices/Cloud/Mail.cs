using System.Net;
using System.Text.Json;
using Gaming.IdentityProvider.Contracts.V2;
using Gaming.Mailbox.Contracts.V1;

namespace LocalServices.Cloud;

/// <summary>Messages between the users of this folder.</summary>
sealed class Mail(CloudFolder files, Accounts accounts)
{
    sealed class Letter
    {
        public required SentMessage Message { get; init; }

        public bool IsRead { get; set; }

        public HashSet<string> Tags { get; init; } = [];

        /// <summary>The users who have deleted the message.</summary>
        public HashSet<UserId> DeletedBy { get; init; } = [];
    }

    sealed class Office
    {
        public List<Letter> Letters { get; init; } = [];
    }

    sealed record Batch(MessageId[] MessageIds);

    sealed record Sending(UserId RecipientId, Message Message);

    internal Task<HttpResponseMessage> Answer(string method, Request request)
    {
        // The path is "", api, v1, users, ID, mailbox, then the command.
        var path = request.Path;
        if (path.Length < 6 || path[5] != "mailbox" || !Guid.TryParse(path[4], out var named) || accounts.UserOf(request.Token) != named) return Accounts.RefuseToken();
        var user = new UserId(named);
        return files.Change<Office, Task<HttpResponseMessage>>("mail", office => Do(office, user, $"{method} {string.Join('/', path.Skip(6).Select(part => Guid.TryParse(part, out _) ? "id" : part))}", request));
    }

    static Task<HttpResponseMessage> Do(Office office, UserId user, string what, Request request)
    {
        var tag = request.Last;
        return what switch
        {
            "GET " => List(office, user, request),
            "POST send" => Send(office, user, Read<Sending>(request)),
            "PATCH id/read" => ForOne(office, user, request.Path[6], letter => letter.IsRead = true),
            "PATCH read" => ForMany(office, user, Read<Batch>(request).MessageIds, letter => letter.IsRead = true),
            "PATCH read-all" => ForAll(office, user, request, letter => letter.IsRead = true),
            "DELETE id" => ForAll(office, user, letter => $"{letter.Message.Id}" == request.Path[6], letter => letter.DeletedBy.Add(user)),
            "DELETE " when request.Values("messageId") is { Length: > 0 } ids => ForAll(office, user, letter => ids.Contains($"{letter.Message.Id}"), letter => letter.DeletedBy.Add(user)),
            "DELETE " => ForAll(office, user, request, letter => letter.DeletedBy.Add(user)),
            _ when what.StartsWith("PUT id/tags/", StringComparison.Ordinal) => ForOne(office, user, request.Path[6], letter => letter.Tags.Add(tag)),
            _ when what.StartsWith("DELETE id/tags/", StringComparison.Ordinal) => ForOne(office, user, request.Path[6], letter => letter.Tags.Remove(tag)),
            _ when what.StartsWith("PUT tags/", StringComparison.Ordinal) => ForMany(office, user, Read<Batch>(request).MessageIds, letter => letter.Tags.Add(tag)),
            _ when what.StartsWith("DELETE tags/", StringComparison.Ordinal) => ForMany(office, user, [.. request.Values("messageId").Select(id => new MessageId(Guid.Parse(id)))], letter => letter.Tags.Remove(tag)),
            _ => CloudAnswers.Refuse(HttpStatusCode.NotFound, new { title = "Unknown" }),
        };
    }

    static IEnumerable<Letter> Of(Office office, UserId user) =>
        office.Letters.Where(letter => (letter.Message.RecipientId == user || letter.Message.SenderId == user) && !letter.DeletedBy.Contains(user));

    static Task<HttpResponseMessage> List(Office office, UserId user, Request request)
    {
        var senders = request.Values("senderId");
        var found = Of(office, user)
            .Where(letter => senders.Length == 0 || senders.Contains($"{letter.Message.SenderId}"))
            .Where(letter => request.Value("type") switch { "Read" => letter.IsRead, "Unread" => !letter.IsRead, _ => true })
            .Where(letter => request.Value("direction") switch { "Sent" => letter.Message.SenderId == user, "Received" => letter.Message.RecipientId == user, _ => true })
            .OrderByDescending(letter => letter.Message.SentAt).ToList();
        var page = found.Skip(Number("skip") ?? 0).Take(Number("take") ?? int.MaxValue).Select(letter => new MessageDescriptor(letter.Message, letter.IsRead, letter.Tags));
        return CloudAnswers.Say(new MailboxPage(found.Count, found.Count(letter => !letter.IsRead), [.. page]));

        int? Number(string name) => int.TryParse(request.Value(name), out var number) ? number : null;
    }

    static Task<HttpResponseMessage> Send(Office office, UserId sender, Sending sending)
    {
        var (recipient, message) = sending;
        if (office.Letters.Exists(letter => letter.Message.Id == message.Id)) return CloudAnswers.Refuse(HttpStatusCode.Conflict, new { title = "Conflict", detail = "The provided message id is not unique." });
        var sent = new SentMessage(message.Id, message.Type, message.Version, message.Payload, DateTimeOffset.UtcNow, sender, recipient);
        office.Letters.Add(new() { Message = sent });
        return CloudAnswers.Say(sent);
    }

    static Task<HttpResponseMessage> ForOne(Office office, UserId user, string id, Action<Letter> change)
    {
        if (Of(office, user).FirstOrDefault(letter => $"{letter.Message.Id}" == id) is not { } found)
            return CloudAnswers.Refuse(HttpStatusCode.NotFound, new { title = "MessageNotFound", detail = "The requested message was not found." });
        change(found);
        return CloudAnswers.Say("");
    }

    static Task<HttpResponseMessage> ForMany(Office office, UserId user, IEnumerable<MessageId> ids, Action<Letter> change)
    {
        var mine = Of(office, user).ToDictionary(letter => letter.Message.Id);
        return CloudAnswers.Say(ids.Distinct().ToDictionary(id => id.ToString(), id =>
        {
            if (!mine.TryGetValue(id, out var letter)) return RequestStatus.SubjectNotFound;
            change(letter);
            return RequestStatus.Processed;
        }));
    }

    static Task<HttpResponseMessage> ForAll(Office office, UserId user, Request request, Action<Letter> change) =>
        ForAll(office, user, letter => !long.TryParse(request.Value("sentBefore"), out var seconds) || letter.Message.SentAt.ToUnixTimeSeconds() <= seconds, change);

    static Task<HttpResponseMessage> ForAll(Office office, UserId user, Func<Letter, bool> which, Action<Letter> change)
    {
        foreach (var letter in Of(office, user).Where(which).ToList()) change(letter);
        return CloudAnswers.Say("");
    }

    static T Read<T>(Request request) => JsonSerializer.Deserialize<T>(request.Body) ?? throw new JsonException("The request has no body.");
}
