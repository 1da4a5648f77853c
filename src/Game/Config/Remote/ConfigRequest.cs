using System.Net;
using System.Text;
using Gaming.ClientUtilities;

namespace Qel.Vo.Configs;

/// <summary>The download of one config file, which the caller polls once per frame.</summary>
sealed class ConfigRequest
{
    const int LargestFile = 32 << 20;

    readonly CancellationTokenSource _abort;
    readonly Task<string?> _text;
    long _received;
    volatile HttpStatusCode _status;

    /// <summary>The limit is real time, because game time can be stopped.</summary>
    internal ConfigRequest(Uri address, TimeSpan limit)
    {
        _abort = new(limit);
        _text = Task.Run(() => Load(address));
    }

    internal bool IsDone => _text.IsCompleted;
    internal bool HasReceived => Interlocked.Read(ref _received) > 0;
    internal bool IsMissing => IsDone && _status == HttpStatusCode.NotFound;

    /// <summary>Null until the whole file has arrived, and after a failure.</summary>
    internal string? Text => _text.IsCompletedSuccessfully ? _text.Result : null;

    internal void Abort() => _abort.Cancel();

    async Task<string?> Load(Uri address)
    {
        try
        {
            using var response = await HttpTransport.SendAsync(new(HttpMethod.Get, address), _abort.Token);
            _status = response.StatusCode;
            return response.IsSuccessStatusCode ? await Read(await response.Content.ReadAsStreamAsync(_abort.Token)) : null;
        }
        catch (Exception e) when (e is HttpRequestException or IOException or OperationCanceledException or DecoderFallbackException) { return null; }
    }

    async Task<string?> Read(Stream body)
    {
        var (file, part) = (new MemoryStream(), new byte[1 << 14]);
        while (await body.ReadAsync(part, _abort.Token) is > 0 and var count)
        {
            if (Interlocked.Add(ref _received, count) > LargestFile) return null;
            file.Write(part, 0, count);
        }
        file.Position = 0;
        return await new StreamReader(file, new UTF8Encoding(false, throwOnInvalidBytes: true)).ReadToEndAsync();
    }
}
