using System.Text;

namespace Gaming.Facade;

/// <summary>The token files, one per origin and named after it.</summary>
static class TokenFiles
{
    internal const string Pattern = "*.idt";

    static readonly UTF8Encoding Encoding = new(encoderShouldEmitUTF8Identifier: true);

    internal static string NameOf(AccessOrigin origin) => $"{origin}.idt";

    internal static AccessOrigin? OriginOf(string fileName) => Enum.GetValues<AccessOrigin>().Cast<AccessOrigin?>()
        .FirstOrDefault(origin => string.Equals(origin.ToString(), fileName.Split('.')[0], StringComparison.OrdinalIgnoreCase));

    internal static async Task<string> ReadAsync(Stream stream)
    {
        using var reader = new StreamReader(stream, Encoding, detectEncodingFromByteOrderMarks: false, leaveOpen: true);
        return await reader.ReadToEndAsync();
    }

    internal static async Task WriteAsync(Stream stream, string token)
    {
        await using var writer = new StreamWriter(stream, Encoding, leaveOpen: true);
        await writer.WriteAsync(token);
    }
}
