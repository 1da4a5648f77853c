using System.Buffers;
using MessagePack;
using MessagePack.Formatters;

namespace Gaming.Facade.Internal;

/// <summary>Content of a save file: the save, the cloud revision on which it is based, and the name of an upload that was not answered.</summary>
public sealed class SaveFile
{
    static readonly MessagePackSerializerOptions Options = MessagePackSerializerOptions.Standard.WithSecurity(MessagePackSecurity.UntrustedData);

    public long Revision { get; set; } = State.NoRevision;

    public string? ClientId { get; set; }

    public byte[]? Payload { get; set; } = [];

    public static async Task<SaveFile?> ReadAsync(Stream stream)
    {
        using var memory = new MemoryStream();
        await stream.CopyToAsync(memory).ConfigureAwait(false);
        return Read(memory.ToArray());
    }

    public static async Task WriteAsync(Stream stream, SaveFile? file) => await stream.WriteAsync(Write(file)).ConfigureAwait(false);

    internal static SaveFile? Read(byte[] bytes)
    {
        var reader = new MessagePackReader(bytes);
        return SaveFileFormatter.Instance.Deserialize(ref reader, Options);
    }

    internal static byte[] Write(SaveFile? file)
    {
        var buffer = new ArrayBufferWriter<byte>((file?.Payload?.Length ?? 0) + 64);
        var writer = new MessagePackWriter(buffer);
        SaveFileFormatter.Instance.Serialize(ref writer, file, Options);
        writer.Flush();
        return buffer.WrittenSpan.ToArray();
    }
}

sealed class SaveFileFormatter : IMessagePackFormatter<SaveFile?>
{
    internal static readonly SaveFileFormatter Instance = new();

    public void Serialize(ref MessagePackWriter writer, SaveFile? value, MessagePackSerializerOptions options)
    {
        if (value == null)
        {
            writer.WriteNil();
            return;
        }
        writer.WriteArrayHeader(3);
        writer.Write(value.Revision);
        writer.Write(value.ClientId);
        writer.Write(value.Payload);
    }

    public SaveFile? Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        if (reader.TryReadNil()) return null;
        options.Security.DepthStep(ref reader);
        var file = new SaveFile();
        var count = reader.ReadArrayHeader();
        for (var i = 0; i < count; i++)
        {
            switch (i)
            {
                case 0: file.Revision = reader.ReadInt64(); break;
                case 1: file.ClientId = reader.ReadString(); break;
                case 2: file.Payload = reader.ReadBytes()?.ToArray(); break;
                default: reader.Skip(); break;
            }
        }
        reader.Depth--;
        return file;
    }
}
