using System.Text.Json;
using System.Text.Json.Nodes;
using Gaming.ClientUtilities;

namespace KRV.Core;

/// <summary>Asks the services for consent and campaigns. A few at a time, and none may keep the player waiting.</summary>
static class WebSender
{
    const int SlotCapacity = 5;

    static readonly HttpClient _client = HttpTransport.Create(null, TimeSpan.FromSeconds(2));
    static readonly SemaphoreSlim _slots = new(SlotCapacity);

    /// <summary>The answer, or nothing when none came that can be read.</summary>
    internal static Task<JsonObject?> SendGet(Uri address) => Send(new(HttpMethod.Get, address));

    /// <summary>Sends a form. Fields without a value are left out.</summary>
    internal static Task<JsonObject?> SendPost(Uri address, IEnumerable<(string Key, object? Value)> data) => Send(new(HttpMethod.Post, address)
    {
        Content = new FormUrlEncodedContent(from field in data where field.Value != null select KeyValuePair.Create<string?, string?>(field.Key, TextOf(field.Value))),
    });

    /// <summary>A number, which some write as a text.</summary>
    internal static int? Number(this JsonObject answer, string key) => int.TryParse($"{answer[key]}", CultureInfo.InvariantCulture, out var number) ? number : null;

    // A name that comes twice would be an error only when it is read.
    static JsonObject? Parse(string answer) => JsonNode.Parse(answer, documentOptions: new() { AllowDuplicateProperties = false }) as JsonObject;

    static string TextOf(object value) => value is bool isOn ? isOn ? "1" : "0" : Convert.ToString(value, CultureInfo.InvariantCulture)!;

    // On a worker, so that a slot is free again whatever becomes of who asks.
    // Neither a query nor a form nor an answer is logged: they tell who the player is.
    static Task<JsonObject?> Send(HttpRequestMessage request) => Task.Run(async () =>
    {
        await _slots.WaitAsync();
        try
        {
            using (request)
            using (var response = await _client.SendAsync(request))
            {
                if (response.IsSuccessStatusCode) return Parse(await response.Content.ReadAsStringAsync());
                Log.Info($"[KRV WEB REQUEST] Response error: {request.RequestUri!.AbsolutePath} {response.StatusCode}");
            }
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException or JsonException or IOException)
        {
            Log.Info($"[KRV WEB REQUEST] No answer: {e.GetType().Name}");
        }
        finally { _slots.Release(); }
        return null;
    });
}
