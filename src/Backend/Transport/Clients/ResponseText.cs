namespace Gaming.ClientUtilities;

/// <summary>Describes an answer for errors and logs, without headers, which may contain secrets.</summary>
public static class ResponseText
{
    const int MaxBody = 1024;

    public static string Describe(this HttpResponseMessage response) =>
        $"{(int)response.StatusCode} {response.ReasonPhrase} ({response.Content.Headers.ContentType?.MediaType ?? "no content type"})";

    public static async Task<string> ReadShortBodyAsync(this HttpResponseMessage response)
    {
        var body = await response.Content.ReadAsStringAsync().ConfigureAwait(false);
        return body.Length <= MaxBody ? body : body[..MaxBody] + "…";
    }
}
