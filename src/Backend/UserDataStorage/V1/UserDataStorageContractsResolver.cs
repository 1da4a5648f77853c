using System.Buffers;
using Gaming.UserDataStorage.Contracts.V1;
using MessagePack;
using MessagePack.Formatters;

namespace Gaming.UserDataStorage.Contracts;

/// <summary>Formats the answers of the service. Other types are left to the next resolver.</summary>
public sealed class UserDataStorageContractsResolver : IFormatterResolver
{
    UserDataStorageContractsResolver() { }

    public static UserDataStorageContractsResolver Instance { get; } = new();

    public IMessagePackFormatter<T>? GetFormatter<T>() => LoadResultFormatter.Instance as IMessagePackFormatter<T>;

    sealed class LoadResultFormatter : IMessagePackFormatter<LoadResult?>
    {
        internal static readonly LoadResultFormatter Instance = new();

        public void Serialize(ref MessagePackWriter writer, LoadResult? value, MessagePackSerializerOptions options)
        {
            if (value == null)
            {
                writer.WriteNil();
                return;
            }
            writer.WriteArrayHeader(2);
            writer.Write(value.Revision);
            writer.Write(value.Payload);
        }

        public LoadResult? Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
        {
            if (reader.TryReadNil()) return null;
            options.Security.DepthStep(ref reader);
            var result = new LoadResult();
            var count = reader.ReadArrayHeader();
            for (var i = 0; i < count; i++)
            {
                if (i == 0) result.Revision = reader.ReadInt64();
                else if (i == 1) result.Payload = reader.ReadBytes()?.ToArray();
                else reader.Skip();
            }
            reader.Depth--;
            return result;
        }
    }
}
