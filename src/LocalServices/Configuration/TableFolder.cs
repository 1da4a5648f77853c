using System.Net;
using LocalServices.Cloud;

namespace LocalServices.Configuration;

/// <summary>
/// Replaces the server of newer tables. To try tables, put them into this folder,
/// with their versions: development/200000/settings/versions.json.
/// </summary>
sealed class TableFolder(string path)
{
    internal Task<HttpResponseMessage> Answer(IEnumerable<string> names)
    {
        var file = names.All(IsPlain) ? Path.Combine([path, .. names]) : "";
        return File.Exists(file) ? CloudAnswers.Say(File.ReadAllText(file)) : CloudAnswers.Refuse(HttpStatusCode.NotFound, new { title = "There is no such table." });
    }

    // Prevents names that lead out of the folder.
    static bool IsPlain(string name) => name.Trim('.') != "" && name.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-' or '.');
}
