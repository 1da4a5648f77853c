using System.Net;
using System.Net.Http.Json;
using System.Web;

namespace LocalServices.Cloud;

/// <summary>Stands in for the online services: answers the game's own clients on this machine.</summary>
public sealed class CloudAnswers : HttpMessageHandler
{
    readonly Dictionary<string, Func<Request, Task<HttpResponseMessage>>> _answers;

    /// <summary>What the services know lies in this folder.</summary>
    public CloudAnswers(string folder)
    {
        var files = new CloudFolder(folder);
        var accounts = new Accounts(files);
        var saves = new Saves(files, accounts);
        _answers = new()
        {
            ["GET /api/v1/Identity/Authenticate"] = accounts.Authenticate,
            ["GET /api/v1/Identity/AssignAccount"] = accounts.Assign,
            ["GET /api/v1/Identity/UnassignAccount"] = accounts.Unassign,
            ["GET /api/v1/UserData"] = saves.Load,
            ["PUT /api/v1/UserData"] = saves.Store,
            ["DELETE /api/v1/UserData"] = saves.Delete,
            ["POST /api/v1/Purchases"] = _ => Say(new { isValid = true, isSandbox = true }),
            ["GET /api/v1/configuration/versions/valid-range"] = _ => Say(new { min = "0.0", max = "9999.0" }),
        };
    }

    internal static Task<HttpResponseMessage> Say(object? body) => Task.FromResult(new HttpResponseMessage { Content = JsonContent.Create(body) });

    internal static Task<HttpResponseMessage> Say(string text) => Task.FromResult(new HttpResponseMessage { Content = new StringContent(text) });

    internal static Task<HttpResponseMessage> Refuse(HttpStatusCode status, object problem) =>
        Task.FromResult(new HttpResponseMessage(status) { Content = JsonContent.Create(problem) });

    // On a worker, as an answer from the network would come: the game's main thread must not write these files.
    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage message, CancellationToken cancellationToken) => Task.Run(async () =>
    {
        var path = message.RequestUri!.AbsolutePath.TrimEnd('/');
        var body = message.Content == null ? [] : await message.Content.ReadAsByteArrayAsync(cancellationToken);
        var query = HttpUtility.ParseQueryString(message.RequestUri.Query);
        if (_answers.TryGetValue($"{message.Method} {path}", out var answer)) return await answer(new("", name => query[name] ?? "", body));
        var (parent, last) = (path[..Math.Max(0, path.LastIndexOf('/'))], Uri.UnescapeDataString(path[(path.LastIndexOf('/') + 1)..]));
        if (_answers.TryGetValue($"{message.Method} {parent}", out answer)) return await answer(new(last, name => query[name] ?? "", body));
        return await Refuse(HttpStatusCode.NotFound, new { title = "There is no such service here." });
    }, cancellationToken);
}

/// <summary>The last part of the address, the values of its query, and the body.</summary>
sealed record Request(string Last, Func<string, string> Value, byte[] Body);
