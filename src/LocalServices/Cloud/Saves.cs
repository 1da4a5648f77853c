using System.Globalization;
using System.Net;
using System.Security.Cryptography;
using Gaming.UserDataStorage.Contracts;
using Gaming.UserDataStorage.Contracts.V1;
using MessagePack;
using MessagePack.Resolvers;

namespace LocalServices.Cloud;

/// <summary>One save for each user. Replacing or deleting it needs its current revision.</summary>
sealed class Saves(CloudFolder files, Accounts accounts)
{
    static readonly MessagePackSerializerOptions Options =
        MessagePackSerializerOptions.Standard.WithResolver(CompositeResolver.Create(UserDataStorageContractsResolver.Instance, StandardResolver.Instance));

    sealed class Slot
    {
        public long? Revision { get; set; }

        public string? ClientId { get; set; }

        public byte[]? Data { get; set; }
    }

    internal Task<HttpResponseMessage> Load(Request request) => Change(request, slot =>
    {
        var found = slot.Revision is { } revision ? new LoadResult { Revision = revision, Payload = slot.Data } : null;
        return Task.FromResult(new HttpResponseMessage { Content = new ByteArrayContent(MessagePackSerializer.Serialize(found, Options)) });
    });

    internal Task<HttpResponseMessage> Store(Request request) => Change(request, slot =>
    {
        var expected = ExpectedBy(request);
        if (slot.Revision != expected) return RefuseRevision(slot, expected);
        // A new revision would make the player's other computers ask which game goes on, though both are the same.
        if (slot.Revision is { } same && request.Body.AsSpan().SequenceEqual(slot.Data)) return CloudAnswers.Say(same.ToString(CultureInfo.InvariantCulture));
        // First revisions are random, so that those of different users are never equal.
        slot.Revision = slot.Revision + 1 ?? RandomNumberGenerator.GetInt32(int.MaxValue) * 1000L;
        (slot.ClientId, slot.Data) = (request.Value("clientId"), request.Body);
        return CloudAnswers.Say(slot.Revision.Value.ToString(CultureInfo.InvariantCulture));
    });

    internal Task<HttpResponseMessage> Delete(Request request) => Change(request, slot =>
    {
        var expected = ExpectedBy(request);
        if (slot.Revision != expected) return RefuseRevision(slot, expected);
        (slot.Revision, slot.ClientId, slot.Data) = (null, null, null);
        return CloudAnswers.Say("");
    });

    static long? ExpectedBy(Request request) => long.TryParse(request.Value("expectedRevision"), CultureInfo.InvariantCulture, out var revision) ? revision : null;

    static Task<HttpResponseMessage> RefuseRevision(Slot slot, long? expected) => CloudAnswers.Refuse(HttpStatusCode.Conflict, new
    {
        title = "Another save has been stored since.",
        clrType = nameof(RevisionMismatchException),
        expectedRevision = expected,
        actualRevision = slot.Revision,
        latestClientId = slot.ClientId,
    });

    Task<HttpResponseMessage> Change(Request request, Func<Slot, Task<HttpResponseMessage>> change) =>
        accounts.UserOf(request.Value("idToken")) is { } user ? files.Change($"save-{user}", change) : Accounts.RefuseToken();
}
