using System.Net;
using System.Net.Sockets;
using System.Text;

/// <summary>A server on this machine that answers as told, over a real socket, and keeps the requests as they came.</summary>
sealed class LoopbackServer : IDisposable
{
    readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    readonly CancellationTokenSource _end = new();
    readonly Func<Request, byte[]?> _answer;

    /// <summary>Starts the server. An answer of null sends nothing and keeps the connection open.</summary>
    public LoopbackServer(Func<Request, byte[]?> answer)
    {
        _answer = answer;
        System.Net.Http.HttpClient.DefaultProxy = new WebProxy();
        _listener.Start();
        Address = new($"http://127.0.0.1:{((IPEndPoint)_listener.LocalEndpoint).Port}/");
        _ = AcceptAsync();
    }

    public Uri Address { get; }

    public List<Request> Requests { get; } = [];

    /// <summary>An address that refuses connections.</summary>
    public static Uri Refused()
    {
        using var server = new LoopbackServer(_ => null);
        return server.Address;
    }

    public static byte[] Answer(int status, string type, string body) => Answer(status, type, Encoding.UTF8.GetBytes(body));

    public static byte[] Answer(int status, string type, byte[] body, int? announced = null) =>
        [.. Encoding.ASCII.GetBytes($"HTTP/1.1 {status} Said\r\nContent-Type: {type}\r\nContent-Length: {announced ?? body.Length}\r\nConnection: close\r\n\r\n"), .. body];

    public void Dispose()
    {
        _end.Cancel();
        _listener.Dispose();
    }

    async Task AcceptAsync()
    {
        try { while (true) _ = ServeAsync(await _listener.AcceptTcpClientAsync(_end.Token)); }
        catch (Exception ex) when (ex is OperationCanceledException or ObjectDisposedException or SocketException) { }
    }

    async Task ServeAsync(TcpClient client)
    {
        using (client)
        {
            var stream = client.GetStream();
            var request = await ReadAsync(stream);
            lock (Requests) Requests.Add(request);
            if (_answer(request) is { } answer) await stream.WriteAsync(answer);
            else await Task.Delay(Timeout.Infinite, _end.Token).ContinueWith(_ => { });
        }
    }

    static async Task<Request> ReadAsync(Stream stream)
    {
        var head = new StringBuilder();
        var one = new byte[1];
        while (!head.ToString().EndsWith("\r\n\r\n") && await stream.ReadAsync(one) > 0) head.Append((char)one[0]);
        var lines = head.ToString().Split("\r\n", StringSplitOptions.RemoveEmptyEntries);
        var headers = lines.Skip(1).Select(line => line.Split(": ", 2)).ToDictionary(pair => pair[0], pair => pair[1], StringComparer.OrdinalIgnoreCase);
        var body = new byte[int.Parse(headers.GetValueOrDefault("Content-Length", "0"))];
        await stream.ReadExactlyAsync(body);
        return new(lines[0].Split(' ')[0], lines[0].Split(' ')[1], headers, body);
    }

    public sealed record Request(string Method, string Target, IReadOnlyDictionary<string, string> Headers, byte[] Body)
    {
        public string Text => Encoding.UTF8.GetString(Body);
    }
}
