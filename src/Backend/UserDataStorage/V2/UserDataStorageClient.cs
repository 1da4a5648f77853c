using System.Runtime.CompilerServices;
using System.Text;
using System.Text.Json;
using Gaming.ClientUtilities;
using Gaming.Tracing;
using Gaming.UserDataStorage.Contracts.V2;

namespace Gaming.UserDataStorage.Contracts.V2
{
    public sealed record HistoryRecordInfo(DateTime Date, long Size, bool IsPinned);

    /// <summary>Loads earlier saves of a user.</summary>
    public interface IUserDataStorage
    {
        Task<IEnumerable<HistoryRecordInfo>?> ListHistoryRecordsAsync(Guid userId);

        Task PinHistoryRecordAsync(Guid userId, DateTimeOffset timestamp);

        Task UnpinHistoryRecordAsync(Guid userId, DateTimeOffset timestamp);

        Task<byte[]?> LoadHistoryRecordAsync(Guid userId, DateTimeOffset timestamp);

        Task UseHistoryRecordAsync(Guid userId, Guid donorId, DateTimeOffset timestamp);
    }
}

namespace Gaming.UserDataStorage.Client.V2
{
    public sealed class UserDataStorageClient(Uri userDataStorageUrl) : IUserDataStorage, IDisposable
    {
        static readonly JsonSerializerOptions ReadOptions = new() { PropertyNameCaseInsensitive = true };

        readonly HttpClient _http = HttpTransport.Create(userDataStorageUrl, HttpTransport.Limit);

        public void Dispose() => _http.Dispose();

        public Task<IEnumerable<HistoryRecordInfo>?> ListHistoryRecordsAsync(Guid userId) =>
            SendAsync<IEnumerable<HistoryRecordInfo>>(HttpMethod.Get, userId, "", new { userId });

        public Task<byte[]?> LoadHistoryRecordAsync(Guid userId, DateTimeOffset timestamp) =>
            SendAsync<byte[]>(HttpMethod.Get, userId, $"/{timestamp:O}", new { userId });

        public Task PinHistoryRecordAsync(Guid userId, DateTimeOffset timestamp) =>
            SendAsync<object>(HttpMethod.Put, userId, Pin(timestamp), new { userId, timestamp }, new StringContent("", Encoding.UTF8));

        public Task UnpinHistoryRecordAsync(Guid userId, DateTimeOffset timestamp) =>
            SendAsync<object>(HttpMethod.Delete, userId, Pin(timestamp), new { userId, timestamp });

        public Task UseHistoryRecordAsync(Guid userId, Guid donorId, DateTimeOffset timestamp) =>
            throw new NotImplementedException("The storage does not offer this yet.");

        static string Pin(DateTimeOffset timestamp) => $"/pin?timestamp={Uri.EscapeDataString($"{timestamp:O}")}";

        async Task<T?> SendAsync<T>(HttpMethod method, Guid userId, string rest, object args, HttpContent? body = null, [CallerMemberName] string member = "") where T : class
        {
            using var trace = Trace.Start();
            using var span = Span.For(this, member).SetArgs(args).SetUser(userId);
            trace.SetOriginator(userId);
            try
            {
                using var request = new HttpRequestMessage(method, $"/api/v2/UserData/{userId}/history{rest}") { Content = body };
                using var response = await _http.SendAsync(request).ConfigureAwait(false);
                if ((int)response.StatusCode >= 400) throw new ApplicationException("Unknown Error");
                var text = await response.Content.ReadAsStringAsync().ConfigureAwait(false);
                return method != HttpMethod.Get || text == "" ? null : JsonSerializer.Deserialize<T>(text, ReadOptions);
            }
            catch (Exception ex)
            {
                Log.Error(ex, member);
                throw;
            }
        }
    }
}
